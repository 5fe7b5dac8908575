/*
 * Sets alpha to 0 from character Max on, at six corners each, and keeps the mesh's length.
 */
using System.Collections.Generic;
using System.Runtime.InteropServices;
using Engine;

namespace Yarv;

/// <summary>Hides the characters of a text behind the first ones.</summary>
public sealed class TextMaxVisibleCharacters : MeshEffect
{
    const int CornersOfCharacter = 6;

    [Stored]
    public int Max
    {
        get;
        set => Change(ref field, value);
    } = 999999;

    public override void Modify(List<CanvasVertex> mesh)
    {
        var corners = CollectionsMarshal.AsSpan(mesh);
        // With Max 2 it starts at corner 12; a negative Max hides everything. As a long, the
        // product can't overflow.
        for (var i = System.Math.Max(Max, 0) * (long)CornersOfCharacter; i < corners.Length; i++)
            corners[(int)i].Colour = corners[(int)i].Colour with { A = 0 };
    }
}
