using System;
using System.Collections.Generic;

namespace Engine;

/// <summary>A heading, a text or a picture of a page; they stand one below the other.</summary>
/// <param name="Text">With markup; empty for a picture.</param>
/// <param name="Level">1 to 6 for headings, 0 for all else.</param>
/// <param name="Links">In order; their places are those in the text.</param>
sealed record PageBlock(string Text, int Level, IReadOnlyList<PageLink> Links, Uri? Picture = null);
