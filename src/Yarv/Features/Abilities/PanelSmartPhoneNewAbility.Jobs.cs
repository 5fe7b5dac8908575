/*
 * Runs the cards, dots and arrows with which the player goes through a character's jobs. SetupJobs
 * chooses the jobs and the first page; it has to run for a character before the rest is used.
 * OnTouchJobArrow changes jobIndex and calls ShowList, which lists the abilities of that job and
 * lets ShowJobs redraw dots and arrows. Cards and dots are kept and used again for the next
 * character.
 */
using System.Collections.Generic;
using System.Linq;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

// The tab of jobs has a page for each job that the character has won.
public sealed partial class PanelSmartPhoneNewAbility
{
    const double PageTime = 0.25;

    /// <summary>Between tabs, when there are all of them and when one is missing.</summary>
    const float NarrowSpacing = 12;

    const float WideSpacing = 32;

    static readonly Color Here = new(1, 0.92f, 0.016f);

    /// <summary>At the head of the list.</summary>
    [Stored] public SceneObject JobContent;

    /// <summary>Moves behind its window from card to card.</summary>
    [Stored] public RectTransform JobViewContentRoot;

    [Stored] public AbilityJobContent JobViewContent;
    [Stored] public Image JobDotImage;
    [Stored] public SceneObject LeftArrowObject;
    [Stored] public SceneObject RightArrowObject;

    /// <summary>
    /// Runs parallel to jobDotImages. Both may be longer than jobViewList, as spare ones are only
    /// hidden.
    /// </summary>
    readonly List<AbilityJobContent> jobViewContents = [];
    readonly List<Image> jobDotImages = [];
    List<UserCharacterJob> jobViewList = [];
    /// <summary>
    /// Place in jobViewList; 0 also when that list is empty.
    /// </summary>
    int jobIndex;

    public void OnTouchJobArrow(bool isLeft)
    {
        // Doesn't wrap round: with three jobs a step right from index 2 gives 3 and is ignored. So
        // is each touch during a presentation.
        var next = jobIndex + (isLeft ? -1 : 1);
        if (isPresenting || next < 0 || next >= jobViewList.Count)
            return;
        // Has to change before the next two calls, since both PlaceOfPage and the new list go by
        // it.
        jobIndex = next;
        JobViewContentRoot.AnchorTo(Axis.X, PlaceOfPage, PageTime);
        ShowList();
    }

    /// <returns>−1 if the tab shows no job's abilities.</returns>
    public int GetSelectedJobId(AbilityListViewType type) =>
        type == AbilityListViewType.Job && jobIndex < jobViewList.Count ? jobViewList[jobIndex].PlayerCharacterJobId : -1;

    /// <summary>
    /// The content moves left by one card's width per page: at index 2 and a width of 300 it stands
    /// at −600.
    /// </summary>
    float PlaceOfPage => -jobIndex * JobViewContent.Object.Rect!.Size.X;

    void SetupJobs()
    {
        var jobs = selectUserCharacter!.Jobs ?? [];
        // Leaves out base jobs, and jobs without a master row, since null doesn't match the
        // pattern.
        jobViewList = jobs.FindAll(static job =>
            MasterDataManager.I.MasterPlayerCharacterJobs.Get(job.PlayerCharacterJobId) is { JobType: not UserCharacterEquipmentExtensions.BaseJob });
        // Starts at the job in use. FindIndex gives −1 if there is none, which becomes the first
        // page.
        jobIndex = System.Math.Max(jobViewList.FindIndex(static job => job.IsEnabled > 0), 0);
        // Counts all jobs, the base job included, so a character with a single job has no such
        // tab.
        JobButton.Active = jobs.Count > 1;
        ButtonRootLayout.Spacing = jobs.Count > 1 ? NarrowSpacing : WideSpacing;

        // Makes only as many as are missing, always a card and its dot together, so that one index
        // serves both.
        while (jobViewContents.Count < jobViewList.Count)
        {
            jobViewContents.Add(Instantiate(JobViewContent, JobViewContentRoot));
            jobDotImages.Add(Instantiate(JobDotImage, JobDotImage.Transform.Parent));
        }

        foreach (var (i, card) in jobViewContents.Index())
        {
            card.Object.Active = jobDotImages[i].Object.Active = i < jobViewList.Count;
            if (i < jobViewList.Count)
                card.Setup(selectUserCharacter, jobViewList[i]);
        }

        // Jumps without a tween, because another character's page may have been shown before.
        JobViewContentRoot.AnchoredPosition = JobViewContentRoot.AnchoredPosition with { X = PlaceOfPage };
    }

    void ShowJobs()
    {
        JobContent.Active = viewType == AbilityListViewType.Job;
        for (var i = 0; i < jobDotImages.Count; i++)
            jobDotImages[i].Colour = i == jobIndex ? Here : AbilityListButton.Grey;
        (LeftArrowObject.Active, RightArrowObject.Active) = (jobIndex > 0, jobIndex < jobViewList.Count - 1);
    }
}
