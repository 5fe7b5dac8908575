namespace Yarv;

/// <summary>What the player can tell others without a word. Lines and stamps come later.</summary>
public sealed class PanelChat : DrawerPanel
{
    protected override float ClosedY => -370;

    /// <summary>Keeps what was said over the field.</summary>
    /// <param name="stampId">0 for a text.</param>
    public void AddChatData(BaseObject owner, string text, int stampId)
    {
    }

    /// <param name="id">The emotion's place among the buttons.</param>
    public void OnClickEmotion(int id)
    {
        if (LocalPlayer.MainChara() is Human character)
            character.Emotion(id, true);
    }

    public override bool CheckBackKeyReact() => IsOpened && !InputManager.I.IsLocked;
}
