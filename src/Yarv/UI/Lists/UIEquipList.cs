using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>Items in rows, one for each model, at fixed distances.</summary>
public abstract class UIEquipList<T> : UIList<T>
{
    /// <summary>From one column to the next.</summary>
    [Stored] public int ItemSpaceWidth = 140;

    /// <summary>Number of columns.</summary>
    [Stored] public int WidthChild = 3;

    protected override Vector3 GetPlace(int number) =>
        new(number % WidthChild * ItemSpaceWidth, -number / WidthChild * ItemSpace, Root.LocalPosition.Z);
}
