/*
 * Shows a job with its pupil, up to two weapon types and the super skill. Setup is an iterator, so
 * nothing changes until it is stepped, and it ends once the icons are loaded; Play then unfolds
 * the window and pops up the mark for new things.
 */
using System.Collections;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A pupil with a job, and the super skill that comes with it.</summary>
public sealed class PanelDevelopingOpenJob : ResultWindow
{
    const double LookTime = 0.5;

    [Stored] public Label CharacterName;
    [Stored] public Label JobName;
    [Stored] public Image NewImage;

    /// <summary>Two.</summary>
    [Stored] public Image[] WeaponTypes = [];

    [Stored] public Image SuperSkillIcon;
    [Stored] public Label SuperSkillName;
    [Stored] public Label Description;

    public IEnumerator Setup(int jobId, int abilityId, DevelopingResourceLoader loader)
    {
        var tables = MasterDataManager.I;
        NewImage.Object.Active = false;
        if (tables.MasterPlayerCharacterJobs.Get(jobId) is not { } job)
            yield break;
        // The name is two tables away, from the job to the pupil to the base character; a missing
        // row on the way leaves it empty.
        var body = tables.MasterDataPlayerCharas.Get(job.PlayerCharaId) is { } pupil ? tables.MasterDataBaseCharas.Get(pupil.BaseCharaId) : null;
        var ability = tables.MasterAbilities.Get(abilityId);
        (CharacterName.Text, JobName.Text) = (body?.Name ?? "", job.Name);
        (Description.Text, SuperSkillName.Text) = (WithBreaks(job.Description), ability?.Name ?? "");
        yield return ShowWeapon(WeaponTypes[0], job.WeaponType1, loader);
        yield return ShowWeapon(WeaponTypes[1], job.WeaponType2, loader);
        // The pattern also fails for a missing ability, so neither that nor an icon id of 0 starts
        // a load.
        if (ability is { IconId: not 0 })
            yield return loader.LoadAbilitySprite(ability.IconId, sprite => SuperSkillIcon.Sprite = sprite);
    }

    public Routine Play() => Run(Steps());

    static IWaitable? ShowWeapon(Image icon, int type, DevelopingResourceLoader loader)
    {
        // Type 0 means no weapon in this place: the icon is hidden and there is no load to wait
        // for.
        icon.Object.Active = type != 0;
        return type == 0 ? null : loader.LoadWeaponTypeIcon((WeaponType)type, sprite => icon.Sprite = sprite);
    }

    IEnumerator Steps()
    {
        yield return Unfold(Window);
        yield return PopUp(NewImage);
        yield return Wait.Seconds(LookTime);
    }
}
