using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>What a character learns at one grade, in lines below the grade's number.</summary>
public sealed class GradeAbilityList : CacheableObject
{
    /// <summary>So many lines can be seen at once.</summary>
    const int LinesOfPage = 5;

    /// <summary>Only one of the tabs is sorted by grades for the player.</summary>
    [Stored] public SceneObject GradeBar;

    [Stored] public Label GradeText;
    [Stored] public GridLayout ButtonRoot;

    readonly List<AbilityListButton> abilityButtons = [];
    PanelSmartPhoneNewAbility owner = null!;
    int shownPage;

    public IReadOnlyList<AbilityListButton> AbilityButtons => abilityButtons;

    public bool HasNew => abilityButtons.Exists(static row => row.IsNew);

    public bool HasRaised => abilityButtons.Exists(static row => row.IsRaised);

    public void Setup(PanelSmartPhoneNewAbility panel, GradeAbility abilities, AbilityListViewType type)
    {
        owner = panel;
        GradeText.Text = $"グレード {abilities.Grade}";
        GradeBar.Active = type == AbilityListViewType.Standard;
        foreach (var ability in abilities.GetAbilityData(type, panel.GetSelectedJobId(type)))
            abilityButtons.Add(panel.CreateAbilityListButton(ButtonRoot.Transform, ability));
        Object.Active = abilityButtons.Count > 0;
        foreach (var row in abilityButtons)
            if (row.IsNew || row.IsRaised)
                row.Prepare();
    }

    /// <summary>Lets the player uncover what is new, as much at a time as can be seen. The list has to stand at the top.</summary>
    public IEnumerator Uncover()
    {
        shownPage = 0;
        foreach (var page in abilityButtons.Where(static row => row.IsNew).GroupBy(PageOf).ToArray())
        {
            yield return ShowPage(page.Key);
            foreach (var row in page)
                row.AwaitTap();
            foreach (var row in page)
                while (row.IsGetAnimation)
                    yield return null;
        }
    }

    /// <summary>Shows one after the other what has risen. The list has to stand at the top.</summary>
    public IEnumerator RaiseLevels()
    {
        shownPage = 0;
        foreach (var row in abilityButtons.FindAll(static row => row.IsRaised))
        {
            yield return ShowPage(PageOf(row));
            row.Light();
            yield return row.RaiseLevel();
            row.TurnGrey();
        }
    }

    public override void FinalForCache()
    {
        abilityButtons.ForEach(static row => row.Cache());
        abilityButtons.Clear();
        base.FinalForCache();
    }

    int PageOf(AbilityListButton row) => abilityButtons.IndexOf(row) / ButtonRoot.ConstraintCount / LinesOfPage;

    IWaitable? ShowPage(int page)
    {
        if (page == shownPage)
            return null;
        shownPage = page;
        return owner.ScrollTo(abilityButtons[page * LinesOfPage * ButtonRoot.ConstraintCount]);
    }
}
