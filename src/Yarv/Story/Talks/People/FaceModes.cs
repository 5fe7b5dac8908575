namespace Yarv;

/// <summary>How eyes and mouth move by themselves; null for as before.</summary>
readonly record struct FaceModes(CharacterEyeMode? Eyes, CharacterMouthMode? Mouth)
{
    public static FaceModes Read(TalkLine line) => new(
        line.IsEmpty(TalkLine.Param2) ? null : line.Name<CharacterEyeMode>(TalkLine.Param2),
        line.IsEmpty(TalkLine.Param3) ? null : line.Name<CharacterMouthMode>(TalkLine.Param3));

    public void Apply(CharacterFacialControllerBase face)
    {
        face.EyeMode = Eyes ?? face.EyeMode;
        face.MouthMode = Mouth ?? face.MouthMode;
    }
}
