using System.Collections;
using System.Collections.Generic;
using Yarv.WebAPI.Model;

namespace Yarv;

// Another job can take the weapon away, and changes what the character is worth.
public sealed partial class PanelEditCharacter
{

    /// <summary>The character as the player is changing him.</summary>
    public UserCharacter EditModel => Draft.Edited;

    public void OnClickJobChange() => Run(OpenJobPanel());

    /// <summary>The servers have given the character another job.</summary>
    public void OnSuccessChangeJob(List<UserCharacter> userCharacters)
    {
        var hadWeapon = Draft.Edited.Weapon is not null;
        Draft.Abilities = null;
        Take(userCharacters);
        State.LockFilters();
        ChangeButtonList(ListViewType);
        Run(ShowJob(PreviewParts.Body | PreviewParts.Armor | (hadWeapon && Draft.Edited.Weapon is null ? PreviewParts.Weapon : 0)));
    }

    /// <summary>The character's job has got another level.</summary>
    public void OnSuccessLimitBreak(UserCharacter userCharacter)
    {
        Take([userCharacter]);
        ChangeButtonList(ListViewType);
    }

    void Take(List<UserCharacter> records)
    {
        Draft.Accept(records);
        Draft.Discard();
        abilityList = null;
        ShowCharacter();
        ShowDraft();
    }

    IEnumerator ShowJob(PreviewParts parts)
    {
        using var input = InputLocker.Hold(this);
        var request = NetworkManager.Request(new CharaGetApi { Param = { UserCharaId = Draft.Edited.Id } });
        yield return request;
        Draft.Abilities = request.Response?.UserCharacterAbilities;
        Header.Show(Draft.Edited, Draft.Abilities);
        yield return Model.Change(Draft.Edited, false, parts);
    }

    IEnumerator OpenJobPanel()
    {
        using var input = InputLocker.Hold(this);
        yield return Save();
        if (!Draft.IsChanged)
            yield return UIManager.I.PreparePanel<PanelChangeJob>(panel => panel.Setup(EditModel, this));
    }
}
