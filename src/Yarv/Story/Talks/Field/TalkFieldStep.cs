namespace Yarv;

/// <summary>Does something with a character in the field that the script has named.</summary>
public abstract class TalkFieldStep : TalkStep
{
    protected string CharacterName { get; private set; } = "";

    /// <summary>So many cells a line needs that is to do anything.</summary>
    protected virtual int LeastCells => 0;

    protected sealed override void Setup(TalkLine line)
    {
        if (line.Cells.Length < LeastCells)
            return;
        CharacterName = line[TalkLine.Value];
        Read(line);
    }

    protected sealed override void Do()
    {
        if (Controller.Charas.TryGetValue(CharacterName, out var character) && character != null)
            Do(character);
    }

    protected virtual void Read(TalkLine line)
    {
    }

    protected abstract void Do(Character character);
}
