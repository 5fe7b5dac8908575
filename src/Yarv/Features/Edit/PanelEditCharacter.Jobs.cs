using System.Collections;
using System.Collections.Generic;
using Yarv.WebAPI.Model;

namespace Yarv;

// Another job can take the weapon away, and changes what the character is worth.
public sealed partial class PanelEditCharacter
{
    const string JobPanel = "Character/PanelChangeJob";

    /// <summary>The character as the player is changing him.</summary>
    public UserCharacter EditModel => Draft.Edited;

    public void OnClickJobChange() => Run(OpenJobPanel());

    /// <summary>The servers have given the character another job.</summary>
    public void OnSuccessChangeJob(List<UserCharacter> userCharacters)
    {
        var hadWeapon = Draft.Edited.Weapon is not null;
        Take(userCharacters);
        Run(ShowJob(hadWeapon && Draft.Edited.Weapon is null ? PreviewParts.Body | PreviewParts.Weapon : PreviewParts.Body));
    }

    /// <summary>The character's job has got another level.</summary>
    public void OnSuccessLimitBreak(UserCharacter userCharacter) => Take([userCharacter]);

    void Take(List<UserCharacter> records)
    {
        Draft.Accept(records);
        Draft.Discard();
        abilityList = null;
        ShowCharacter();
        ShowDraft();
        ChangeButtonList(ListViewType);
    }

    IEnumerator ShowJob(PreviewParts parts)
    {
        using var input = InputLocker.Hold(this);
        yield return Model.Change(Draft.Edited, false, parts);
    }

    IEnumerator OpenJobPanel()
    {
        using var input = InputLocker.Hold(this);
        yield return Save();
        if (!Draft.IsChanged)
            yield return UIManager.I.PreparePanel<PanelChangeJob>(JobPanel, panel => panel.Setup(EditModel, this));
    }
}
