namespace Yarv;

/// <summary>Gives the speakers at the main places a name for the lines that follow without one.</summary>
public sealed class TalkEventNAME : TalkStep
{
    TargetPositionFlag places;
    string name = "";

    protected override void Setup(TalkLine line) => (places, name) = (line.Places(), line[TalkLine.Value]);

    protected override void Do() => Panel.SetName(places, name);
}
