/*
 * Shows one job as a card in the row of PanelChangeJob and passes taps on to that panel. Setup
 * fills the card once; later the panel calls OnChangeJob on each card with the id of the new job,
 * and each decides for itself whether it is the one to light up. Whether the player has looked at
 * a job is kept in the device's settings, not in the card, so the sign for new jobs stays away
 * when the panel is built again.
 */
using Dravik;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The card of one job.</summary>
public sealed class JobContent : Component
{
    /// <summary>With the job's id: 0 once the player has looked at it.</summary>
    const string JobIdStr = "JobID_";

    const double PulseTime = 0.8;
    const float PulseScale = 1.2f;

    static readonly Color EnabledBgColor = new Color32(255, 178, 217);
    static readonly Color EnabledLineColor = new Color32(255, 102, 178);
    static readonly Color DisabledBgColor = new Color32(229, 229, 229);
    static readonly Color DisabledLineColor = new Color32(128, 128, 128);

    [Stored] public RawImage CharaImage;
    [Stored] public Image FrameBg;
    [Stored] public Image FrameLine;
    [Stored] public Label NameText;
    [Stored] public Image[] WeaponTypeIcons = [];
    [Stored] public CharacterWeaponTypeIconCollection WeaponTypeIconCollection;

    /// <summary>Marks the job that the character has now.</summary>
    [Stored] public SceneObject EquippedIcon;

    [Stored] public Image NewImage;

    /// <summary>One for each kind of job.</summary>
    [Stored] public SceneObject[] JobTypeMarks = [];

    readonly AssetHolder<Texture> charaImageHolder = new();
    PanelChangeJob owner = null!;
    int playerCharacterJobId;

    public void Setup(PanelChangeJob panelChangeJob, UserCharacterJob userCharacterJob)
    {
        (owner, playerCharacterJobId) = (panelChangeJob, userCharacterJob.PlayerCharacterJobId);
        SetEnabled(userCharacterJob.IsEnabled > 0);
        // Without a stored value the default of 1 counts, so a job that was never tapped is new.
        SetNewImage(Settings.Int(JobIdStr + playerCharacterJobId, 1) > 0);
        // If the tables don't know the job, the card keeps the name and pictures of its template,
        // but its frame and sign are already set.
        if (MasterDataManager.I.MasterPlayerCharacterJobs.Get(playerCharacterJobId) is { } job)
            Show(job);
    }

    public void OnChangeJob(int enabledJobId) => SetEnabled(enabledJobId == playerCharacterJobId);

    public void OnClick()
    {
        owner.OnClickJobContent(playerCharacterJobId);
        // The 0 makes the next Setup of a card for this job leave the sign off; the call below
        // takes it off this card at once.
        Settings.Set(JobIdStr + playerCharacterJobId, 0);
        SetNewImage(false);
    }

    protected override void OnDestroyed() => charaImageHolder.Release();

    void Show(MasterPlayerCharacterJob job)
    {
        NameText.Text = job.Name;
        // Both types are set by a fixed index, so the scene has to give the card at least two
        // icons.
        WeaponTypeIconCollection.SetWeaponIconActive(WeaponTypeIcons[0], (WeaponType)job.WeaponType1);
        WeaponTypeIconCollection.SetWeaponIconActive(WeaponTypeIcons[1], (WeaponType)job.WeaponType2);
        // Types of jobs count from 1: type 3 lights the mark at index 2, and a type without a mark
        // lights none.
        for (var i = 0; i < JobTypeMarks.Length; i++)
            JobTypeMarks[i].Active = i == job.JobType - 1;

        CharacterUtils.LoadCard(charaImageHolder, CharaImage, job.TemplateId, job.TextureId);
    }

    void SetEnabled(bool isEnabled)
    {
        FrameBg.Colour = isEnabled ? EnabledBgColor : DisabledBgColor;
        FrameLine.Colour = isEnabled ? EnabledLineColor : DisabledLineColor;
        EquippedIcon.Active = isEnabled;
    }

    void SetNewImage(bool isNew)
    {
        NewImage.Object.Active = isNew;
        // The pulse repeats without end. It is tied to the image so that the Kill below can find
        // and stop it.
        if (isNew)
            NewImage.Transform.ScaleTo(PulseScale, PulseTime).Ease(Ease.InOutQuad).Loops(-1, Loop.BackAndForth).On(NewImage);
        else
            Tween.Kill(NewImage);
    }
}
