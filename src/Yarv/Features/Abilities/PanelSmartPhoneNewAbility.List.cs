/*
 * Builds the list of the chosen tab and scrolls it. ShowList stops a listing that still runs and
 * starts List, which gives back the old grades, takes new ones from the pools, places them above
 * or below the cover and fades them in. While a GradeAbilityList is set up it calls
 * CreateAbilityListButton for its rows, and later ScrollTo. List also decides whether there is
 * something to present; if so, it prepares that before the fade and runs it afterwards.
 */
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Dravik;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

// The list of one tab. Grades that the character hasn't reached lie below, under a cover.
public sealed partial class PanelSmartPhoneNewAbility
{
    const double AppearTime = 0.5;
    const double ScrollTime = 0.5;

    [Stored] public AlphaGroup ContentsCanvasGroup;
    [Stored] public ScrollView AbilityScrollRect;
    [Stored] public RectTransform GradeContentsRoot;
    [Stored] public RectTransform NeedGradeContentsRoot;
    [Stored] public RectTransform NeedGradeCover;

    /// <summary>Comes with the grades that are still to be reached.</summary>
    [Stored] public AlphaGroup NeedGradeInfo;

    [Stored] public GradeAbilityList GradeAbilityList;
    [Stored] public AbilityListButton TempAbilityListButton;

    readonly CachedObjectPool<AbilityListButton> abilityListButtonPool = new(1, 200);
    readonly CachedObjectPool<GradeAbilityList> gradeAbilityListPool = new(1, 20);
    readonly List<GradeAbilityList> gradeAbilityLists = [];
    /// <summary>
    /// Kept so that ShowList and Skip can stop it, along with a presentation that it is waiting
    /// for.
    /// </summary>
    Routine? listing;

    /// <summary>
    /// Worked out anew at each use, so it follows gradeAbilityLists.
    /// </summary>
    IEnumerable<AbilityListButton> AllButtons => gradeAbilityLists.SelectMany(static list => list.AbilityButtons);

    public AbilityListButton CreateAbilityListButton(Transform parent, UserCharacterAbilityForDisplay ability)
    {
        var row = Take(abilityListButtonPool, TempAbilityListButton, parent);
        row.Setup(OnClickAbilityListButton, ability, GetEquippedAbilityId());
        return row;
    }

    /// <summary>Brings a part of the list to its upper edge, or as near as there is content below.</summary>
    public IWaitable ScrollTo(Component part)
    {
        var (content, rect) = (AbilityScrollRect.Content!, (RectTransform)part.Transform);
        // Distance from the content's origin down to the part's upper edge. With the pivot in the
        // middle, 350 down, and a height of 100, it is 300.
        var top = -content.InversePoint(rect.Position).Y - rect.Size.Y * (1 - rect.Pivot.Y);
        // How far the content can scroll. Content of 1000 in a window of 800 leaves 200, so a part
        // at 300 stops at 200. Content shorter than the window gives a negative number, which is
        // raised to 0 below, as Clamp throws if its upper limit is under its lower one.
        var room = content.Size.Y - AbilityScrollRect.Viewport!.Size.Y;
        return content.AnchorTo(Axis.Y, float.Clamp(top, 0, float.Max(room, 0)), ScrollTime);
    }

    static T Take<T>(CachedObjectPool<T> pool, T template, Transform parent) where T : CacheableObject
    {
        // An object from the pool may still have the place and scale of its last use, so both are
        // reset.
        var taken = CacheableObject.InstantiateOrDequeue(pool, template, parent)!;
        (taken.Transform.LocalPosition, taken.Transform.LocalScale) = (default, System.Numerics.Vector3.One);
        return taken;
    }

    void ShowList()
    {
        // Two listings at once would both fill gradeAbilityLists.
        listing?.Stop();
        listing = Run(List());
    }

    IEnumerator List()
    {
        gradeAbilityLists.ForEach(static list => list.Cache());
        gradeAbilityLists.Clear();
        // Keeps the building out of sight until the fade below.
        ContentsCanvasGroup.Alpha = 0;
        ShowJobs();
        foreach (var grade in selectGradeAbility)
        {
            if (!IsOpened)
                yield return null;      // so that the app opens smoothly
            AddList(grade);
        }

        // A grade without lines on this tab is inactive and doesn't call for the cover.
        var isNeeded = gradeAbilityLists.Exists(list => list.Object.Active && IsBeyond(list));
        NeedGradeContentsRoot.Object.Active = NeedGradeInfo.Object.Active = isNeeded;
        // The new lists were added to the same parent, so the cover is made the last child again.
        NeedGradeCover.SiblingIndex = NeedGradeContentsRoot.ChildCount - 1;
        Layout.RebuildNow(AbilityScrollRect.Content!);        // what comes from the pools may have stood elsewhere
        isPresenting = gradeAbilityLists.Exists(static list => list.HasNew || list.HasRaised);
        if (isPresenting)
            PreparePresentation();
        MoveFooter(!isPresenting);
        // Uncover and RaiseLevels count their pages from the top.
        AbilityScrollRect.Content!.AnchoredPosition = default;
        while (!IsOpened)
            yield return null;
        yield return ContentsCanvasGroup.FadeTo(1, AppearTime);
        if (isPresenting)
            yield return Present();
    }

    void AddList(GradeAbility grade)
    {
        // The character's own grade counts as reached: at grade 3, grade 3 lies above and grade 4
        // under the cover.
        var root = grade.Grade > selectUserCharacter!.Grade ? NeedGradeContentsRoot : GradeContentsRoot;
        var list = Take(gradeAbilityListPool, GradeAbilityList, root);
        list.Setup(this, grade, viewType);
        gradeAbilityLists.Add(list);
    }

    bool IsBeyond(GradeAbilityList list) => ReferenceEquals(list.Transform.Parent, NeedGradeContentsRoot);

    void MoveFooter(bool isShown) => Footer.AnchorTo(Axis.Y, isShown ? 0 : FooterAway, FooterTime);
}
