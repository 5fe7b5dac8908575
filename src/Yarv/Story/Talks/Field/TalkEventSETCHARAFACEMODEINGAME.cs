/*
 * Reads face modes from the line and applies them to the named character if his facial controller
 * has completed its setup.
 */
namespace Yarv;

public sealed class TalkEventSETCHARAFACEMODEINGAME : TalkFieldStep
{
    FaceModes modes;

    protected override void Read(TalkLine line) => modes = FaceModes.Read(line);

    protected override void Do(Character character)
    {
        if (character.FacialController is { IsCompleteSetup: true } face)
            modes.Apply(face);
    }
}
