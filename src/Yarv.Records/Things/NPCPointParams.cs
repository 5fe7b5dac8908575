using System.Collections.Generic;
using System.Numerics;

namespace Yarv;

public sealed class NPCPointParams : PlacementObjectParams
{
    /// <summary>In the table of people.</summary>
    public int Person;

    /// <summary>0 for the common one.</summary>
    public int Mind;

    public List<int> Skills = [];

    /// <summary>Takes the place of the person's own, unless it is empty.</summary>
    public string Name = "";

    /// <summary>Said to who comes near; empty for nothing.</summary>
    public string Greeting = "";

    /// <summary>Only tools read it.</summary>
    public string Animation = "";

    /// <summary>Around the person: where one can talk to it. As wide is the place in which it walks about.</summary>
    public Vector2 Reach = Vector2.One;

    /// <summary>Of the reach, from the person.</summary>
    public Vector2 Centre;

    public bool IsOutlined;

    /// <summary>It stays where it is put, also in the air.</summary>
    public bool IsFloating;

    /// <summary>It has nothing to say when it comes.</summary>
    public bool IsSilent;

    /// <summary>Its body is made to be seen from near.</summary>
    public bool IsHD;

    /// <summary>The numbers between tell of a look and of strength, and the person's own row knows better.</summary>
    protected internal override void Pass(ParamLists lists)
    {
        base.Pass(lists);
        lists.Next(ref Person).SkipInts(4).Next(ref Mind).SkipInts(9).Next(Skills);
        lists.Next(ref Name).Next(ref Greeting).Next(ref Animation).Next(ref Reach).Next(ref Centre);
        if (!lists.IsWriting || IsOutlined || IsFloating || IsSilent || IsHD)
            lists.Next(ref IsOutlined).Next(ref IsFloating).Next(ref IsSilent).Next(ref IsHD);
    }
}
