using System;
using Engine;

namespace Yarv;

/// <summary>Calls to the character's own methods, which a timeline makes under one name.</summary>
public sealed class OrderingAction
{
    [Stored] public string DispName = "";

    /// <summary>In calling order.</summary>
    [Stored] public Method[] Methods = [];

    public sealed class Method
    {
        /// <summary>The name by which the character offers it.</summary>
        [Stored] public string AttrName = "";

        [Stored] public OrderingActionArgument[] Args = [];

        /// <param name="texts">Those that are missing or empty take their defaults.</param>
        public object?[] GetArgs(ReadOnlySpan<string> texts)
        {
            var values = new object?[Args.Length];
            for (var i = 0; i < values.Length; i++)
                values[i] = Args[i].GetValueObject(i < texts.Length ? texts[i] : "");
            return values;
        }
    }
}
