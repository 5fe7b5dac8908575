/*
 * Shows a job in one of two ways: a bare job from its master row, or the job of a character with
 * values, level and a button to change to it. For a job that the character doesn't have now,
 * TryJob asks the servers for a trial of the change, and the answer fills both the values after it
 * and the list of what the character would lose. That list decides whether OnClickChange asks the
 * player first or hands the change straight to PanelChangeJob. After a limit break the panel is
 * set up again with the new character, and then a logo plays.
 */
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using System.Text;
using Dravik;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>All about one job. If a character of the player has it, also what he would be worth in it, and the way to its next level.</summary>
[Template("Character/PanelJobDetail")]
public sealed class PanelJobDetail : MaskedWindow
{
    /// <summary>
    /// The order has to match that of StatusViews, since both are read with the same index.
    /// </summary>
    static readonly BaseParamType[] Types = [BaseParamType.Hp, BaseParamType.Sp, BaseParamType.Atk, BaseParamType.Def];

    [Stored] public LoadAsyncImage CharaImage;
    [Stored] public Label JobNameText;
    [Stored] public Image[] WeaponIcons = [];
    [Stored] public CharacterWeaponTypeIconCollection CharacterWeaponTypeIconCollection;
    [Stored] public Label DescText;

    /// <summary>Of a character's job only.</summary>
    [Stored] public SceneObject StatusRoot;

    /// <summary>HP, SP, attack and defence.</summary>
    [Stored] public JobStatusView[] StatusViews = [];

    [Stored] public YarvButton ChangeJobButton;

    /// <summary>Holds all about the job's level.</summary>
    [Stored] public SceneObject LimitBreakRoot;

    [Stored] public JobLevelStars LimitBreakStars;
    [Stored] public YarvButton LimitBreakButton;

    readonly AssetHolder<SceneObject> logoHolder = new();
    /// <summary>
    /// Text of what the change would take off. Empty means that nothing is lost and no question is
    /// needed.
    /// </summary>
    readonly StringBuilder checkDialogSb = new();
    PanelChangeJob? owner;
    MasterPlayerCharacterJob master = null!;
    UserCharacterJob? userCharacterJob;

    protected override Ease CloseEase => Ease.InQuad;

    /// <summary>A job that isn't anybody's yet.</summary>
    public void Setup(MasterPlayerCharacterJob masterPlayerCharacterJob)
    {
        SetupCommon(masterPlayerCharacterJob);
        ChangeJobButton.Object.Active = StatusRoot.Active = LimitBreakRoot.Active = false;
    }

    /// <summary>Does nothing for a job that the character hasn't.</summary>
    public void Setup(PanelChangeJob panelChangeJob, UserCharacter userCharacter, int jobId)
    {
        owner = panelChangeJob;
        userCharacterJob = userCharacter.Jobs?.Find(job => job.PlayerCharacterJobId == jobId);
        if (userCharacterJob is null || MasterDataManager.I.MasterPlayerCharacterJobs.Get(jobId) is not { } row)
            return;
        SetupCommon(row);
        StatusRoot.Active = true;
        // A job whose highest level is its first can't rise, so the whole block is hidden. With
        // first level 1, highest 5 and level 3 there are 4 stars, of which 2 shine.
        LimitBreakRoot.Active = row.MaxLevel > row.FirstLevel;
        LimitBreakStars.Show(userCharacterJob, row);
        LimitBreakButton.ButtonText!.Text = JobTexts.Get(row, MessageKey.JOB_LIMIT_BREAK, MessageKey.EVENT_JOB_LIMIT_BREAK);

        // The values before have to be set first: SetBeforeValue empties the text after, and
        // SetAfterValue picks its colour by comparing with them.
        var now = ValuesOf(userCharacter);
        for (var i = 0; i < Types.Length; i++)
            StatusViews[i].SetBeforeValue(now[i]);
        var isCurrent = userCharacterJob.IsEnabled > 0;
        ChangeJobButton.Object.Active = !isCurrent;
        // For the present job nothing would change, so the same values stand on both sides, in
        // white, and the servers aren't asked.
        if (isCurrent)
            ShowAfter(userCharacter);
        else
            UIManager.I.Run(TryJob(userCharacter, userCharacterJob));
    }

    public void OnClickClose()
    {
        if (IsOpened)
            Close();
    }

    public void OnClickChange()
    {
        if (!IsOpened || owner == null || userCharacterJob is null)
            return;
        // ListLosses has filled the text by now, because the button stays disabled until the trial
        // is answered.
        if (checkDialogSb.Length == 0)
            owner.OnClickChangeJob(master.Id);
        else
            UIManager.I.OpenDialog(
                MessageManager.I.Get(MessageKey.PARTY_REMOVE_CHANGE_JOB, master.Name, checkDialogSb), DialogType.YesNo,
                () => owner.OnClickChangeJob(master.Id));
    }

    public void OnClickLimitBreak()
    {
        if (!IsOpened || userCharacterJob is null)
            return;
        // At the highest level the player only gets a message; below it, the panel for the limit
        // break opens and reports back through OnSuccessLimitBreak.
        if (userCharacterJob.Level >= master.MaxLevel)
            UIManager.I.OpenDialog(JobTexts.Get(master, MessageKey.JOB_LIMIT_BREAK_MAX, MessageKey.EVENT_JOB_LIMIT_BREAK_MAX), DialogType.Close);
        else
            ShowPanel<PanelJobLimitBreak>(panel => panel.Setup(this, userCharacterJob, master));
    }

    /// <summary>The job has another level.</summary>
    public void OnSuccessLimitBreak(List<UserCharacter> userCharacters)
    {
        // The job knows which character it belongs to. If the answer doesn't hold that character,
        // there is nothing left to show.
        if (userCharacters.Find(one => one.Id == userCharacterJob!.UserCharaId) is not { } character)
        {
            Close();
            return;
        }

        // Goes through the whole Setup again, since the level, stars and values come from the new
        // character. Unless the job is the present one, this also asks for a new trial.
        Setup(owner!, character, master.Id);
        owner!.OnSuccessLimitBreak(character);
        Run(PlayLimitBreakLogo());
    }

    protected override void OnDestroyed()
    {
        logoHolder.Release();
        base.OnDestroyed();
    }

    /// <summary>What the character is worth by himself; what he wears may not stay.</summary>
    static int[] ValuesOf(UserCharacter character)
    {
        // Own values and those from abilities are added up; the other parts that come back are
        // left out on purpose, as equipment could blur the comparison of two jobs.
        Status.GetDisplayStatus(character, null, out var own, out _, out var abilities, out _, out _);
        own.Add(abilities);
        return [.. Types.Select(type => (int)own.BaseParams.GetValue(type))];
    }

    void SetupCommon(MasterPlayerCharacterJob row)
    {
        // Has to come before the early return: losses listed for another character or level
        // mustn't outlive a new Setup.
        checkDialogSb.Clear();
        if (master == row)
            return;     // only its level is another
        master = row;
        var picture = AssetPath.Character.EventCutIn;
        CharaImage.LoadAsync(picture.SpriteOf(row.TextureId));
        JobNameText.Text = row.Name;
        DescText.Text = row.Description.Replace("\\n", "\n");
        CharacterWeaponTypeIconCollection.SetWeaponIconActive(WeaponIcons[0], (WeaponType)row.WeaponType1);
        CharacterWeaponTypeIconCollection.SetWeaponIconActive(WeaponIcons[1], (WeaponType)row.WeaponType2);
    }

    /// <summary>Asks the servers what the change would bring. Until they have answered, nobody can agree to it.</summary>
    IEnumerator TryJob(UserCharacter character, UserCharacterJob job)
    {
        ChangeJobButton.SetEnable(false);
        var request = NetworkManager.Request(new CharaChangeJobApi
        {
            Param = { UserCharaId = character.Id, PlayerCharacterJobId = job.PlayerCharacterJobId, ExeFlg = false },
        });
        yield return request;
        // The coroutine runs on UIManager, so the panel may be gone or set up for another job when
        // the answer comes. Such an answer is dropped, as is one without the character, and then
        // the button isn't enabled here.
        if (this == null || userCharacterJob != job || request.Response?.UserCharacters?.Find(one => one.Id == character.Id) is not { } changed)
            yield break;
        ShowAfter(changed);
        // The losses have to be listed before the button is enabled, or a quick tap would change
        // the job without the question.
        ListLosses(character, changed);
        ChangeJobButton.SetEnable(true);
    }

    void ShowAfter(UserCharacter character)
    {
        var after = ValuesOf(character);
        for (var i = 0; i < Types.Length; i++)
            StatusViews[i].SetAfterValue(after[i]);
    }

    /// <summary>What the new job takes off, for the question whether that is meant.</summary>
    void ListLosses(UserCharacter before, UserCharacter after)
    {
        checkDialogSb.Clear();
        // Only a slot that is empty after the change counts. A weapon lost there adds its kind, a
        // line break and its name in brackets; a slot that was empty before has no name and adds
        // nothing.
        if (after.Weapon is null)
            List("武器", NameOf(before.Weapon));
        if (after.AvatarWeapon is null)
            List("オシャレ装備", NameOf(before.AvatarWeapon));
        // Looks for the skill under the same type of weapon after the change. It counts as lost if
        // there is none or another one.
        if (CharacterUtils.GetCurrentWeaponEquippedSuperSkill(before) is { } skill && CharacterUtils.FindSuperSkill(after, skill.WeaponType)?.Id != skill.Id)
            List("奥義", MasterDataManager.I.MasterAbilities.Get(skill.AbilityId)?.Name);

        void List(string kind, string? name)
        {
            if (name is not null)
                checkDialogSb.Append(kind).Append("\n「").Append(name).Append("」\n");
        }

        static string? NameOf(UserEquipment? piece) => MasterDataManager.I.GetMasterDataEquipment(piece?.EquipmentId ?? 0)?.Name;
    }

    IEnumerator PlayLimitBreakLogo()
    {
        // Input stays held while the logo loads and plays, and is let go at both ends: when the
        // logo can't be loaded and after the animation.
        using var input = InputLocker.Hold(this);
        var name = JobTexts.IsAdvanced(master) ? "logo_limitbreak_text" : "logo_eventjob_limitbreak_text";
        yield return logoHolder.Load(AssetPath.Logo.Of(name));
        if (!logoHolder.HasAsset)
            yield break;
        var logo = Instantiate(logoHolder.Asset!, Transform);
        (logo.Transform.LocalPosition, logo.Transform.LocalScale) = (Vector3.Zero, new Vector3(100));
        var sound = SoundManager.I.Load(SoundType.SE, Cues.LimitRises);
        sound.SafePlay();
        // Waits for the end of the animation, as the sound and the logo are removed right after
        // it.
        yield return new WaitForCallback(done => logo.Add<AnimatorPlayEndListener>().OnComplete = done);
        sound.SafeRelease();
        Destroy(logo);
    }
}
