/*
 * Keeps only the position of each number, in the order of the calls, and never runs initAction, so
 * no label is set up.
 */
using System;
using System.Collections.Generic;
using System.Numerics;
using Engine;

namespace Yarv.Tests;

/// <summary>Writes down where numbers are to rise.</summary>
public sealed class NumberPanel : PanelBase, ILabelDamagePanel<Label>
{
    public List<Vector3> Places { get; } = [];

    public void Create(IDamageTarget target, Vector3 position, Action<Label> initAction, bool isImmidiate) => Places.Add(position);
}
