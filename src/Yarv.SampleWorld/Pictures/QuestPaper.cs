using System.Collections.Generic;

namespace Yarv.SampleWorld;

/// <summary>The coloured paper on which quests of one kind are mounted.</summary>
sealed record QuestPaper(string Name, Tone Tone)
{
    /// <summary>By <see cref="QuestLooks"/>.</summary>
    public static readonly IReadOnlyList<QuestPaper> All =
    [
        new("main", new(0xFFB32A, 0xCF7A18, 0xFFE7B8)), new("chara", new(0xFF88AC, 0xCC5480, 0xFFDCE7)),
        new("sub", new(0x66B2FF, 0x3478C6, 0xD6EAFF)), new("event", new(0xFFED55, 0xCDA01C, 0xFFF8C4)),
    ];

    /// <summary>For what is locked.</summary>
    public static readonly QuestPaper Off = new("off", new(0xB9AFBE, 0x8A7F95, 0xDDD6E0));

    public string Mount => $"quest/mount_{Name}";

    public string Sheet => $"quest/sheet_{Name}";

    /// <summary>Of its button.</summary>
    public string Frame => $"quest/frame_{Name}";

    public string Tape => $"ui/tape_{Name}";
}
