using System.Linq;

namespace Yarv.SampleWorld;

/// <summary>Somebody who has lines in talks.</summary>
/// <param name="BaseCharacter">0 for one without a face.</param>
sealed record Speaker(int BaseCharacter, string Name)
{
    public static readonly Speaker Hinata = OfPupil(Pupils.Hinata), Sota = OfPupil(Pupils.Sota), Tsumugi = OfPupil(Pupils.Tsumugi);
    public static readonly Speaker Kei = OfStaff(Staff.Kei), Washi = OfStaff(Staff.Washi), Dan = OfStaff(Staff.Dan), Chiyo = OfStaff(Staff.Chiyo);
    public static readonly Speaker Zara = OfStaff(Staff.Zara), Oriha = OfStaff(Staff.Oriha), King = new(Monsters.All.First(one => one.Id == Monsters.MaskKing).BaseCharacter, "大王");

    static Speaker OfPupil(int id) => Pupils.All.First(one => one.Id == id) is var pupil ? new(pupil.BaseCharacter, pupil.Name) : null;

    static Speaker OfStaff(int id) => Staff.All.First(one => one.Id == id) is var person ? new(person.BaseCharacter, person.Name) : null;
}
