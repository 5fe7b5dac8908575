/*
 * Lets the revival routine wait for a choice: SelectCharacter shows a button for each of the party
 * and polls isChoosing every frame until a pick, the back key or EndQuestions clears it. The
 * result is left in chosen, where null means that nobody was picked.
 */
using System.Collections;
using System.Collections.Generic;
using Engine;

namespace Yarv;

// The player chooses who of his party goes on.
public sealed partial class PanelResurrection
{
    [Stored] public RectTransform CharaSelectPanel;
    [Stored] public RectTransform CharaSelectButtonRoot;

    /// <summary>Copied for each of the party.</summary>
    [Stored] public CharacterChangeButton CharaSelectButton;

    /// <summary>
    /// Index for index the same as User.Charas. ShowParty adds only the missing buttons and sets up
    /// the kept ones anew each time.
    /// </summary>
    readonly List<CharacterChangeButton> charaSelectButtons = [];
    Character? chosen;
    bool isChoosing;

    public void OnClickSelectCharacter(int selectCharaIndex)
    {
        chosen = User.Charas[selectCharaIndex];
        isChoosing = false;
    }

    public void OnClickCloseCharacterSelect() => isChoosing = false;

    IEnumerator SelectCharacter()
    {
        // Revive has preset the main character, and closing without a pick must not count as
        // choosing him.
        chosen = null;
        ShowParty();
        isChoosing = true;
        CharaSelectPanel.Object.Active = true;
        CharaSelectPanel.ScaleTo(1, SlideTime).From(System.Numerics.Vector3.UnitZ).Ease(Ease.OutQuad);
        while (isChoosing)
            yield return null;
        yield return CharaSelectPanel.ScaleTo(0, SlideTime).Ease(Ease.InQuad);
        CharaSelectPanel.Object.Active = false;
    }

    void ShowParty()
    {
        for (var i = 0; i < User.Charas.Count; i++)
        {
            if (i == charaSelectButtons.Count)
                charaSelectButtons.Add(MakeButton(i));
            charaSelectButtons[i].Setup((Human)User.Charas[i]);
            charaSelectButtons[i].SetupOnOpen();
        }
    }

    CharacterChangeButton MakeButton(int index)
    {
        var button = Instantiate(CharaSelectButton, CharaSelectButtonRoot);
        button.Object.Active = true;
        button.Get<YarvButton>()!.OnClick.Add(() => OnClickSelectCharacter(index));
        return button;
    }
}
