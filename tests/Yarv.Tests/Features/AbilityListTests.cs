/*
 * Checks a row of the ability list, from what it reveals to how it plays the news of a level, and
 * the grouping of abilities by grade. The constructor fills the ability table and builds one row
 * from a template that Fill wires up; Show then sets that row up for an ability, so a test can
 * show it twice. PrevLevel is the level the player has already seen: the row compares it with
 * AbilityLevel and raises it as its animations go by.
 */
using System.Linq;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv.Tests;

public sealed class AbilityListTests : PlayerTest
{
    readonly AbilityListButton row;

    public AbilityListTests()
    {
        MasterDataManager.I.MasterAbilities.Set(
        [
            new() { Id = 1, Name = "じょうぎさばき", Type = (int)AbilityType.Battle, MaxLevel = 5 },
            new() { Id = 2, Name = "一文字ぎり", Type = (int)AbilityType.UniqueBattle, MaxLevel = 1, Kind = 1 },
            new() { Id = 3, Name = "足でかせぐ", Type = (int)AbilityType.Job, MaxLevel = 5 },
        ]);
        row = EngineObject.Instantiate(Template<AbilityListButton>("Row", Fill)).Get<AbilityListButton>()!;
    }

    [Theory]
    [InlineData(1, AbilityLockState.Acquired, 2, "じょうぎさ...", true, false)]
    [InlineData(2, AbilityLockState.Acquired, 1, "一文字ぎり", true, true)]
    [InlineData(2, AbilityLockState.Locked, 1, "一文字ぎり", true, false)]
    [InlineData(1, AbilityLockState.Acquired, 0, "????", false, false)]
    [InlineData(2, AbilityLockState.Unacquired, 0, "????", false, false)]
    public void Only_what_is_known_is_told(int id, AbilityLockState state, sbyte level, string name, bool hasLevel, bool canBeEquipped)
    {
        // The seen level equals the level, so nothing counts as new. At level 0 the name is hidden
        // along with the level; otherwise a name of seven characters is cut after five, and one of
        // five stays whole.
        Show(id, level, level, state);
        Assert.Equal((name, hasLevel, canBeEquipped), (row.AbilityName.Text, row.LevelText.Object.Active, row.IsAquiredSuperSkill));
    }

    /// <summary>However it is seen, nothing of it comes again.</summary>
    [Theory]
    [InlineData(false, 0)]
    [InlineData(true, 0)]
    [InlineData(true, 0.5)]
    [InlineData(true, 1.6)]
    public void A_new_ability_that_has_risen_is_uncovered_and_then_raised(bool isSkipped, double after)
    {
        // Level 3 with 0 seen is both new and raised: uncovering accounts for level 1, raising for
        // the rest up to 3.
        var ability = Show(1, 3, 0);
        row.Prepare();
        Assert.Equal((true, true, "GetAbilityButton"), (row.IsNew, row.IsRaised, row.Name));
        row.AwaitTap();
        row.OnClick();
        if (isSkipped)
        {
            // Whether the row is skipped at once, after 0.5 or after 1.6, it must end in the same
            // state as when it plays to its end.
            Pass(after);
            row.ShowAsSeen();
        }
        else
        {
            Until(() => !row.IsGetAnimation);
            Assert.Equal(1, ability.PrevLevel);
            var raising = row.RaiseLevel();
            Until(() => !raising.Waiting);
        }

        // Gives anything still running the time to overwrite the final state, which has to hold.
        Pass(3);
        Assert.Equal((3, "Lv 3", true, false), (ability.PrevLevel, row.LevelText.Text, row.NewImage.Active, row.IsGetAnimation));
        // Feeds in the level that the row wrote back. Now 3 meets 3, so neither animation is due
        // and the mark of a new ability goes.
        Show(1, 3, ability.PrevLevel);
        Assert.Equal((false, false, false), (row.IsNew, row.IsRaised, row.NewImage.Active));
    }

    [Fact]
    public void The_list_goes_by_grade_and_tab()
    {
        MasterDataManager.I.MasterAbilities.Set([.. MasterDataManager.I.MasterAbilities.Values, new() { Id = 4, Type = (int)AbilityType.UniqueLife }]);
        // Grades come out in rising order although 3 is given first. Id 99 has no row in the table
        // and is left out of the lists below.
        var grades = GradeAbility.Group([Ability(4, 3), Ability(2, 3), Ability(1, 1), Ability(99, 1), Ability(3, 1)]);
        Assert.Equal([1, 3], grades.Select(static grade => grade.Grade));
        Assert.Equal([2, 4], Ids(grades[1], AbilityListViewType.Special, -1));      // super skills first
        Assert.Equal([1], Ids(grades[0], AbilityListViewType.Standard, -1));
        // Only the Job tab looks at the job: 30 is what Ability sets and 31 finds nothing, while
        // the other tabs list their abilities although -1 doesn't match.
        Assert.Equal([3], Ids(grades[0], AbilityListViewType.Job, 30));
        Assert.Empty(Ids(grades[0], AbilityListViewType.Job, 31));
    }

    static int[] Ids(GradeAbility grade, AbilityListViewType type, int job) => [.. grade.GetAbilityData(type, job).Select(static one => one.Ability.AbilityId)];

    static UserCharacterAbilityForDisplay Ability(int id, int grade) =>
        new() { ReqGrade = grade, PlayerCharaJobId = 30, Ability = new UserCharacterAbility { AbilityId = id } };

    /// <summary>
    /// Runs on the template before it is copied, so the row has its parts when it is first set up.
    /// </summary>
    static void Fill(AbilityListButton row)
    {
        row.AbilityIcon = Part<LoadAsyncImage>(row);
        row.AbilityIcon.Image = Part<Image>(row);
        (row.IconFrameNormal, row.IconFrameSpecial, row.GetEffectIgnoreImage, row.LightEffect) = (Part<Image>(row), Part<Image>(row), Part<Image>(row), Part<Image>(row));
        (row.AbilityName, row.LevelText, row.NextLevelText) = (Part<Label>(row), Part<Label>(row), Part<Label>(row));
        (row.EquipImage, row.UnavailableObject, row.GetEffectImage, row.NewImage) = (Box(row), Box(row), Box(row), Box(row));
        (row.BikkuriImage, row.BreakEffect, row.StatusUp) = (Box(row).Transform, Part<ParticleSystem>(row), Part<EnchantUI>(row));
    }

    static SceneObject Box(Component parent)
    {
        var box = new SceneObject("box", parent.Transform);
        box.MakeRect();
        return box;
    }

    /// <summary>
    /// Returns the ability itself, because the row writes the seen level back into it.
    /// </summary>
    UserCharacterAbility Show(int id, sbyte level, int seen, AbilityLockState state = AbilityLockState.Acquired)
    {
        var ability = new UserCharacterAbility { AbilityId = id, AbilityLevel = level, PrevLevel = seen };
        row.Setup(static _ => { }, new UserCharacterAbilityForDisplay { Ability = ability, LockState = state }, 0);
        return ability;
    }
}
