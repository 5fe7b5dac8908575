using System.Linq;

namespace Yarv.SampleWorld;

/// <summary>Somebody who has lines in talks and on the phone.</summary>
/// <param name="BaseCharacter">0 for one without a face.</param>
/// <param name="Npc">In the table of people; 0 for monsters.</param>
sealed record Speaker(int BaseCharacter, string Name, int Npc = 0)
{
    /// <summary>Pupils write on the phone from these numbers on.</summary>
    public const int FirstPupil = 100;

    public static readonly Speaker Hinata = OfPupil(Pupils.Hinata), Sota = OfPupil(Pupils.Sota), Tsumugi = OfPupil(Pupils.Tsumugi), Riku = OfPupil(Pupils.Riku);
    public static readonly Speaker Kei = OfStaff(Staff.Kei), Washi = OfStaff(Staff.Washi), Dan = OfStaff(Staff.Dan), Chiyo = OfStaff(Staff.Chiyo);
    public static readonly Speaker Zara = OfStaff(Staff.Zara), Oriha = OfStaff(Staff.Oriha);
    public static readonly Speaker Cat = OfAnimal(Animals.Cat);
    public static readonly Speaker King = OfMonster(MaskKing.Number, "大王"), Postman = OfMonster(Beasts.Golem, "おとどけ係");

    public bool IsPupil => Npc > FirstPupil;

    static Speaker OfPupil(int id) => Pupils.All.First(one => one.Id == id) is var pupil ? new(pupil.BaseCharacter, pupil.Name, FirstPupil + id) : null;

    static Speaker OfStaff(int id) => Staff.All.First(one => one.Id == id) is var person ? new(person.BaseCharacter, person.Name, id) : null;

    static Speaker OfAnimal(int id) => Animals.All.First(one => one.Id == id) is var animal ? new(animal.BaseCharacter, animal.Name) : null;

    static Speaker OfMonster(int id, string name) => new(Monsters.All.First(one => one.Id == id).BaseCharacter, name);
}
