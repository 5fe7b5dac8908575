using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>The bodies of pupils, staff and monsters, and a few that the game asks for by number.</summary>
static class BaseCharacters
{
    /// <summary>All humans share one model, put together from parts.</summary>
    public const int Human = 1;

    /// <summary>Who comes along in stories.</summary>
    public const int Partner = 2000000;

    // The mannequins on which the craft room shows clothes.
    public const int GirlMannequin = 5999990;
    public const int BoyMannequin = 6999990;

    /// <summary>Walks where players should not.</summary>
    const int Patrol = 10080050;

    const int Female = 1;
    const int Male = 2;
    const int OwnModel = 1;

    public static IEnumerable<MasterBaseCharacter> Rows =>
    [
        .. Pupils.All.Select(OfPupil),
        .. Staff.All.Select(OfStaff),
        MakeMonster(Partner, "ポンチ", Animals.Boxer),
        MakeHuman(GirlMannequin, "マネキン", Female),
        MakeHuman(BoyMannequin, "マネキン", Male),
        .. Monsters.All.Select(OfMonster),
        .. Animals.All.Select(animal => MakeMonster(animal.BaseCharacter, animal.Name, animal.Id)),
        MakeMonster(Patrol, "見まわり画びょう", PinChick.Number),
    ];

    static MasterBaseCharacter OfPupil(Pupils.Pupil pupil)
    {
        var human = MakeHuman(pupil.BaseCharacter, pupil.Name, pupil.BaseCharacter < 2_000_000 ? Female : Male);
        human.VoiceId = pupil.Id;
        human.ClubName = "工作部";
        human.DefaultWeaponId = Weapons.Plain(pupil.Weapon);
        human.DefaultHeadId = pupil.Head;
        human.DefaultBodyId = pupil.Body;
        human.AtkGroup = (int)pupil.Weapon;
        human.FavoriteTheme = (int)pupil.Taste;
        human.Introduction = pupil.Introduction;
        return human;
    }

    /// <summary>They wear what they are drawn in, and carry no weapon.</summary>
    static MasterBaseCharacter OfStaff(Staff.Person person)
    {
        var human = MakeHuman(person.BaseCharacter, person.Name, person.Gender);
        human.DefaultWeaponId = human.DefaultBodyId = 0;
        return human;
    }

    static MasterBaseCharacter MakeHuman(int id, string name, int gender) => new()
    {
        Id = id,
        Name = name,
        TalkName = name,
        RubyName = name,
        TemplateId = Human,
        TextureId = id,
        MotionType = 1,
        Gender = gender,
        MotionGender = gender,
        Physique = Physique.M,
        HairPhysics = HairPhysics.Middle,
        WalkSpeed = 2800,
        RunSpeed = 5000,
        RollingSpeed = 9000,
        JumpSpeed = 19000,
        DefaultWeaponId = Weapons.Plain(WeaponType.Sword),
        DefaultBodyId = Clothes.Uniform,
        AtkGroup = (int)WeaponType.Sword,
        IconId = id,
    };

    static MasterBaseCharacter OfMonster(Monsters.Monster monster)
    {
        var body = MakeMonster(monster.BaseCharacter, monster.Name, monster.Model);
        (body.BirthPlace, body.Style, body.IconId, body.VoiceId) = (monster.Place, monster.Style, monster.Id, MonsterVoices.Of(monster.Model));
        if (monster.IsStrong)
            body.TextureId = Monsters.StrongLook;
        if (monster.Type == EnemyType.Parts)
            body.RunSpeed = 9000;       // those that leave their boss are back soon
        return body;
    }

    static MasterBaseCharacter MakeMonster(int id, string name, int model) => new()
    {
        Id = id,
        Name = name,
        TalkName = name,
        RubyName = name,
        InitializeType = OwnModel,
        TemplateId = model,
        MotionType = model,
        Physique = Physique.L,      // as large as it is drawn
        WalkSpeed = 1800,
        RunSpeed = 3600,
        RollingSpeed = 6000,
        JumpSpeed = 15000,
        SkillGroup = model,
        IconId = model,
    };
}
