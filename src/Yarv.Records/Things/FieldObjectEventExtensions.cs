/*
 * Turns a placed object's message into typed parameters by handing its five lists to a ParamLists,
 * which fills a new T.
 */
using System.Collections.Generic;
using System.Numerics;
using Yarv.Proto.Game2room;

namespace Yarv;

public static class FieldObjectEventExtensions
{
    public static T Read<T>(this FieldObjectEvent placed) where T : BaseEventParams, new()
    {
        List<bool> flags = [];
        foreach (bool flag in placed.BoolParams)
            flags.Add(flag);
        var points = placed.Vector2Params.ConvertAll(static point => new Vector2(point.X, point.Y));
        // A missing int, float or text list counts as empty, so single values from it keep T's
        // defaults.
        return new ParamLists(placed.IntParams ?? [], placed.FloatParams ?? [], placed.StringParams ?? [], flags, points).Read<T>();
    }
}
