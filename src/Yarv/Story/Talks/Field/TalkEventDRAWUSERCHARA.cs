/*
 * Param1 names the DrawUserCharacterType handed to DrawCharacter; text that Enum.TryParse cannot
 * read gives the enum's zero value.
 */
using System;

namespace Yarv;

/// <summary>Shows or hides players.</summary>
public sealed class TalkEventDRAWUSERCHARA : TalkStep
{
    CommonEventAction.DrawUserCharacterType type;

    protected override void Setup(TalkLine line) =>
        type = Enum.TryParse<CommonEventAction.DrawUserCharacterType>(line[TalkLine.Param1], out var wanted) ? wanted : default;

    protected override void Do() => CommonEventAction.DrawCharacter(type);
}
