using System;
using System.Collections.Generic;
using System.Numerics;
using Engine;
using Sunderbow.MsgPack;
using Sunderbow.ProtoGen;

namespace Yarv.MMO;

/// <summary>Reads the messages of a room, and the places in them.</summary>
static class RoomMessages
{
    /// <summary>The message behind the operation on which the reader stands. What could do harm is refused, whichever room has let it through.</summary>
    public static T ReadModel<T>(this TqMsgPackReader reader) where T : ProtoGenModelBase, new() => reader.ReadModel(new T());

    /// <inheritdoc cref="ReadModel{T}(TqMsgPackReader)"/>
    /// <param name="model">Takes it in.</param>
    public static T ReadModel<T>(this TqMsgPackReader reader, T model) where T : ProtoGenModelBase
    {
        reader.Read();
        model.Unpack(reader);
        return model.IsSound() ? model : throw new FormatException($"{model.GetType()} tells what can't be.");
    }

    public static Vector2 ToVector(this List<float>? list) => list is [var x, var y, ..] ? new Vector2(x, y) : default;

    public static List<float> ToList(this Vector2 vector) => [vector.X, vector.Y];

    public static List<float> ToList(this Rect rect) => [rect.X, rect.Y, rect.Width, rect.Height];
}
