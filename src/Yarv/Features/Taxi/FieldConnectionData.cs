using System;
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>A field among its neighbours. All places are those of the province.</summary>
public sealed class FieldConnectionData
{
    [Stored] public int FieldId;
    [Stored] public Rect FieldRect;
    [Stored] public ConnectionField[] ConnectionFields = [];
    [Stored] public FastTravelObjectData[] FastTravelObjectDatas = [];

    /// <summary>Where one comes in from a neighbour.</summary>
    public Vector2 BorderTo(FieldConnectionData neighbour) =>
        Array.Find(ConnectionFields, exit => exit.ConnectionFieldId == neighbour.FieldId)?.Position ?? Vector2.Zero;
}
