/*
 * Builds the job tables from two sources: Pupils.All gives each pupil a first job, and Won lists
 * the further ones. Row fills in what both kinds share, and Rows then adds the clothes or the
 * second weapon. A job number is the pupil's number times 100 plus a place within that pupil.
 * Textures, release items and upgrade prices are worked out from it, so a new job must keep to
 * that pattern.
 */
using System.Collections.Generic;
using System.Linq;
using Yarv.Servers;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>What pupils can be. All begin in the same club; other jobs are won, and bring clothes and a second kind of weapon along.</summary>
static class Jobs
{
    public const int Cutter = 102;
    public const int Reporter = 103;

    const int FirstType = 1;
    const int SpecialType = 2;
    const int AdvancedType = 3;
    /// <summary>
    /// Counts the steps above the first level, so a won job tops out at 1 + 3 = 4. Prices goes
    /// through the same steps and asks 1, 2 and 3 sheets, 6 in all.
    /// </summary>
    const int Levels = 3;

    public sealed record WonJob(int Id, int Pupil, int Type, Look Look, string Name, string Desc, WeaponType Weapon, int Hat)
    {
        public int ReleaseItem => ReleaseOf(Id);

        /// <summary>
        /// Counts on from the pupil's body number: Cutter, 102, gives 1000100 + 2 - 1 = 1000101.
        /// Single throws unless exactly one pupil has the number.
        /// </summary>
        public int TextureId => Pupils.All.Single(one => one.Id == Pupil).BaseCharacter + Id % 100 - 1;
    }

    public static readonly IReadOnlyList<WonJob> Won =
    [
        new(Cutter, Pupils.Hinata, AdvancedType, Cast.Cutter, "切り絵師", "ひとふりで、風まで切りぬく。\\nじょうぎも、ハサミも使える。", WeaponType.LargeSword, Clothes.Beret),
        new(Reporter, Pupils.Hinata, SpecialType, Cast.Reporter, "新聞係", "スクープは、足でかせぐ。\\nじょうぎも、えんぴつも使える。", WeaponType.Spear, Clothes.PaperHelmet),
    ];

    /// <summary>The job in which a pupil begins.</summary>
    public static int FirstOf(int pupil) => pupil * 100 + 1;

    /// <summary>Brings a pupil as a friend, for whom that is the first job.</summary>
    public static int Invitation(int pupil) => ReleaseOf(FirstOf(pupil));

    public static IEnumerable<MasterPlayerCharacterJob> Rows =>
    [
        .. Pupils.All.Select(pupil =>
        {
            // A first job takes the pupil's own body as its texture, and its MaxLevel stays at the
            // 1 that Row sets.
            var row = Row(pupil, FirstOf(pupil.Id), FirstType, "工作部員", "はさみと、のりと、やる気で戦う。", pupil.BaseCharacter);
            (row.DefaultHeadId, row.DefaultBodyId) = (pupil.Head, pupil.Body);
            return row;
        }),
        .. Won.Select(won =>
        {
            var row = Row(Pupils.All.Single(pupil => pupil.Id == won.Pupil), won.Id, won.Type, won.Name, won.Desc, won.TextureId);
            (row.MaxLevel, row.DefaultHeadId) = (row.FirstLevel + Levels, won.Hat);
            // The first weapon stays the pupil's, as set by Row; the job's own becomes the second.
            row.WeaponType2 = row.AtkGroup2 = (int)won.Weapon;
            return row;
        }),
    ];

    /// <summary>Each level takes one sheet more than the one before.</summary>
    public static IEnumerable<MasterUpgradeJobMaterial> Prices => Won.SelectMany(won => Enumerable.Range(1, Levels).Select(step => new MasterUpgradeJobMaterial
    {
        Id = won.Id * 10 + step, PlayerCharacterJobId = won.Id, Level = 1 + step, MaterialId = Materials.GoldOrigami, MaterialNum = step,
    }));

    /// <summary>The blows of the second weapon come with the job.</summary>
    public static IEnumerable<WorldAbility> Talents =>
    [
        new() { JobId = Cutter, AbilityId = Abilities.ScissorsCombo, Grade = 1 },
        new() { JobId = Cutter, AbilityId = Abilities.CleanCut, Grade = 1 },
        new() { JobId = Reporter, AbilityId = Abilities.SpearCombo, Grade = 1 },
        new() { JobId = Reporter, AbilityId = Abilities.LegWork, Grade = 1 },
    ];

    /// <summary>
    /// First jobs get an item as well as won ones. The doubled backslash puts a backslash and an n
    /// into the text, not a line break.
    /// </summary>
    public static IEnumerable<MasterItem> Items =>
    [
        .. Won.Select(won => Things.Row(won.ReleaseItem, won.Name, "新しいジョブです。\\n" + won.Desc, 4)),
        .. Pupils.All.Select(pupil => Things.Row(Invitation(pupil.Id), pupil.Name, "カプセルから出てきて、\\nなかまになります。", 4)),
    ];

    public static IEnumerable<(int IconId, string Picture)> Icons => Items.Select(static item => (item.Id, "medal"));

    /// <summary>
    /// Puts the item's kind in the millions and the job below it, so job numbers must stay under
    /// 1,000,000 to keep the kinds apart.
    /// </summary>
    static int ReleaseOf(int job) => (int)ItemSubCategory.JobReleaseItem * 1_000_000 + job;

    static MasterPlayerCharacterJob Row(Pupils.Pupil pupil, int id, int type, string name, string desc, int texture) => new()
    {
        Id = id,
        JobId = id % 100,
        Name = name,
        Description = desc,
        PlayerCharaId = pupil.Id,
        FirstLevel = 1,
        MaxLevel = 1,
        WeaponType1 = (int)pupil.Weapon,
        AtkGroup1 = (int)pupil.Weapon,
        TemplateId = BaseCharacters.Human,
        TextureId = texture,
        HairPhysics = (int)HairPhysics.Middle,
        IconId = pupil.BaseCharacter,
        JobType = type,
        DuplicateItemId = Materials.GoldOrigami,
        DuplicateItemNum = 1,
    };
}
