/*
 * Changes or silences the music and settles it again on release. For "None", Do stops the field's
 * music and Release requests the piece that Setup remembered. Other music is requested at a
 * priority of its own, and Release stops that priority.
 */
namespace Yarv;

/// <summary>Other music, or none, until the talk ends.</summary>
public sealed class TalkEventBGM : TalkStep
{
    const float BackOut = 1, BackIn = 0.5f;
    const int FieldPriority = 0;

    string music = "";
    /// <summary>
    /// The music requested for the field, read in Setup because Do may stop it.
    /// </summary>
    string before = "";
    bool isCrossFade;
    float fadeOut = BackOut;
    float fadeIn = BackIn;
    float startTime;
    int priority = SoundManager.TITLE_BGM_PRIORITY;
    bool isChanged;

    bool IsNone => music == "None";

    public override void Release()
    {
        // A step whose Do never ran has nothing to undo.
        if (!isChanged)
            return;
        // Music requested at the field's own priority meets neither condition and is left as it
        // is.
        if (IsNone)
            SoundManager.I.RequestBGM(before, BackOut, BackIn, FieldPriority);
        else if (priority != FieldPriority)
            SoundManager.I.StopBGM(BackOut, BackIn, priority);
    }

    protected override void Setup(TalkLine line)
    {
        (isCrossFade, music) = (line.Flag(TalkLine.Param1), line[TalkLine.Value]);
        if (line.Holds(7))
            fadeOut = line.Float(7, fadeOut);
        if (line.Holds(8))
            fadeIn = line.Float(8, fadeIn);
        if (line.Holds(9))
            startTime = line.Float(9);
        if (line.Holds(10))
            priority = line.Int(10, priority);
        before = SoundManager.I.GetRequestingBGMName(FieldPriority);
    }

    protected override void Do()
    {
        isChanged = true;
        if (IsNone)
            SoundManager.I.StopBGM(fadeOut, fadeIn, FieldPriority, isCrossFade, startTime);
        else
            SoundManager.I.RequestBGM(music, fadeOut, fadeIn, priority, isCrossFade, startTime);
    }
}
