/*
 * Shows one character over a blurred capture of the screen, with a picture for the chosen job and
 * a list of voice lines. Open fills everything while the object is still hidden, then activates
 * it; the arrows only change the job index and load the pictures again. One load serves both the
 * picture on the display and the figure seen from near. The sprite holders and the last voice are
 * kept in fields and released when the component is destroyed.
 */
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Dravik;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>
/// One character of the gallery, in the looks of each job, with the lines of the voice. All else can be moved aside, and the whole figure
/// can be seen from near.
/// </summary>
public sealed partial class GalleryCharaDisplay : Component
{
    const double GroundTime = 0.2;

    static readonly Color GroundColour = new(0.5f, 0.5f, 0.5f);

    /// <summary>The screen behind it.</summary>
    [Stored] public BlurredStage BlurBg;

    [Stored] public YarvText CharaName;

    /// <summary>In the character's colour.</summary>
    [Stored] public Image CharaNameBg;

    [Stored] public CharacterBaseColorSetting CharacterBaseColorSetting;
    [Stored] public Label CharaCV;

    /// <summary>Its parent is there only for characters with a job.</summary>
    [Stored] public Label JobText;

    /// <summary>Lead to the other jobs.</summary>
    [Stored] public SceneObject[] Arrows = [];

    /// <summary>Keeps its height; pictures are of different widths.</summary>
    [Stored] public Image CharaImage;

    /// <summary>Template of a line.</summary>
    [Stored] public GalleryVoiceContent VoiceContent;

    readonly List<GalleryVoiceContent> voiceContents = [];
    readonly AssetHolder<Sprite> squareImageAsset = new();
    readonly AssetHolder<Sprite> standImageAsset = new();
    MasterBaseCharacter baseChara = null!;
    List<UserCharacterJob> jobs = [];
    /// <summary>
    /// Index into jobs; means nothing while that list is empty, so LoadCharaImage checks the count
    /// before using it.
    /// </summary>
    int currentDisplayJobIndex;
    ISoundSource? soundSource;

    /// <summary>Nothing of the screen takes input while the display moves or loads.</summary>
    Locker ScreenLocker => Get<PanelBase>(Scope.Parents)!.InputLocker;

    /// <param name="all">Lines about somebody who hasn't joined the player yet stay secret.</param>
    public IEnumerator Open(UserCharacter character, List<UserCharacter> all, IReadOnlyList<MasterGallery> lines)
    {
        using var input = ScreenLocker.Hold(this);
        // Without a row for the character it leaves before any field is changed, and the display
        // isn't activated.
        if (MasterDataManager.I.MasterDataBaseCharas.Get(character.BaseCharaId) is not { } row)
            yield break;
        (baseChara, jobs) = (row, character.Jobs ?? []);
        // Starts at the first enabled job: with flags 0, 0, 1 that is index 2. FindIndex gives -1
        // if none is enabled or the list is empty, and Max turns that into 0.
        currentDisplayJobIndex = System.Math.Max(jobs.FindIndex(static job => job.IsEnabled > 0), 0);
        yield return BlurBg.Capture();
        yield return LoadCharaImage();

        CharaName.Text = row.RubyName;
        var profile = MasterDataManager.I.MasterProfileCharacters.Values.FirstOrDefault(profile => profile.BaseCharaId == row.Id);
        CharaCV.Text = $"CV:{profile?.VoiceActor}";
        CharacterBaseColorSetting.SetColor(CharaNameBg, row.Id);
        ShowVoices(all, lines);
        // Needs the jobs set above, since the arrows are shown only if there is more than one.
        ResetViews();
        Object.Active = true;
        // Not waited for: the lock is let go while the ground still changes colour.
        BlurBg.Picture.ColourTo(GroundColour, GroundTime);
    }

    public void OnClickLeft() => ChangeJob(-1);

    public void OnClickRight() => ChangeJob(1);

    protected override void OnCreated() => VoiceContent.Object.Active = false;

    protected override void OnDestroyed()
    {
        squareImageAsset.Release();
        standImageAsset.Release();
        soundSource?.Release();
    }

    void SetActiveArrow(bool isActive)
    {
        foreach (var arrow in Arrows)
            arrow.Active = isActive && jobs.Count > 1;
    }

    void ChangeJob(int step)
    {
        if (jobs.Count < 2)
            return;
        // The count is added because % keeps the sign of its left side in C#. With three jobs,
        // left from 0 gives (0 - 1 + 3) % 3 = 2, and right from 2 gives (2 + 1 + 3) % 3 = 0.
        currentDisplayJobIndex = (currentDisplayJobIndex + step + jobs.Count) % jobs.Count;
        Run(LoadCharaImage());
    }

    IEnumerator LoadCharaImage()
    {
        // Open already holds the lock around this call, but after an arrow this is the only hold.
        // It keeps a second change from being tapped while the pictures load.
        using var input = ScreenLocker.Hold(this);
        var job = jobs.Count > 0 ? MasterDataManager.I.MasterPlayerCharacterJobs.Get(jobs[currentDisplayJobIndex].PlayerCharacterJobId) : null;
        JobText.Text = job?.Name ?? "";
        JobText.Transform.Parent!.Object.Active = job is not null;
        // Hidden during the load, so that the former picture doesn't stand beside the new job's
        // name.
        CharaImage.Enabled = false;

        var (cutIn, figure) = (AssetPath.Character.EventCutIn, AssetPath.Character.Standing);
        // Without a job, or with one whose MaxLevel is 0, the base character's own pictures are
        // used.
        if (job is { MaxLevel: > 0 })
        {
            squareImageAsset.LoadUI(cutIn.SpriteOf(job.TextureId));
            standImageAsset.LoadUI(figure.Of(job.TemplateId, job.TextureId));
        }
        else
        {
            squareImageAsset.LoadUI(AssetPath.Character.Square.SpriteOf(baseChara));
            standImageAsset.LoadUI(
                figure.Of(baseChara.TemplateId, baseChara.TextureId));
        }

        // Both loads run side by side, and the slower one sets the wait.
        while (squareImageAsset.IsLoading || standImageAsset.IsLoading)
            yield return null;

        (CharaImage.Sprite, CharaImage.Enabled) = (squareImageAsset.Asset, squareImageAsset.HasAsset);
        var (size, native) = (CharaImage.RectTransform.Size, CharaImage.NativeSize);
        // Scales the width by the same factor as the height. A picture of 400 by 800 in a frame
        // 600 high gets the factor 0.75 and becomes 300 by 600.
        CharaImage.RectTransform.Size = native * (size.Y / native.Y);
        (CharaStandImage.Sprite, CharaStandImage.Enabled) = (standImageAsset.Asset, standImageAsset.HasAsset);
        CharaStandImage.SetNativeSize();
    }

    /// <summary>Lines about the character himself are left out, and the others count on without a gap.</summary>
    void ShowVoices(List<UserCharacter> all, IReadOnlyList<MasterGallery> lines)
    {
        foreach (var old in voiceContents)
            Destroy(old.Object);
        // The list must not keep destroyed entries, or the next opening would destroy them again.
        voiceContents.Clear();
        var leftOut = 0;
        foreach (var line in lines)
        {
            // Each line left out raises the number handed to the later ones. If the third of five
            // is skipped, the first two get 0 and the last two get 1.
            if (line.WithoutBaseCaharaId == baseChara.Id)
            {
                leftOut++;
                continue;
            }

            var content = Instantiate(VoiceContent, VoiceContent.Transform.Parent);
            // An id of 0 ties the line to nobody, so it can be played. Otherwise the character
            // with that id must be in the list and activated.
            var isPlayable = line.WithoutBaseCaharaId == 0 || all.Exists(one => one.IsActivate > 0 && one.BaseCharaId == line.WithoutBaseCaharaId);
            content.Setup(baseChara, line, leftOut, isPlayable, PlayVoice);
            content.Object.Active = true;
            voiceContents.Add(content);
        }
    }

    /// <summary>Nobody is interrupted.</summary>
    void PlayVoice(MasterGallery line)
    {
        // A tap is ignored only while a loaded voice is sounding. One that is still loading gives
        // way to the new line.
        if (soundSource is { } last && !last.IsLoading() && last.IsPlaying())
            return;
        // The old source is let go before the field is overwritten, since no other reference to it
        // is kept here.
        soundSource?.Stop();
        soundSource?.Release();
        soundSource = SoundManager.I.LoadQueSheet(SoundType.Voice, VoiceName.GetGeneralCueSheet(baseChara.VoiceId, line.CueSheetId));
        soundSource.Play(VoiceName.GetGeneralVoice(baseChara.VoiceId, GalleryVoiceContent.LineOf(line)));
    }
}
