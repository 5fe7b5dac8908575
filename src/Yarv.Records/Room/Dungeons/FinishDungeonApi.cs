namespace Yarv.Proto.Game2room;

[Call(77)]
public partial class FinishDungeonApi : ProtoGenTqxApi<FinishDungeonApiResponse>;

[Model]
public partial class FinishDungeonApiParam
{
    /// <summary>False when the player gives up.</summary>
    [Key(1)] public bool Complete { get; set; }
}

[Model]
public partial class FinishDungeonApiResponse
{
    /// <summary>There is a result to show.</summary>
    [Key(1)] public bool Complete { get; set; }

    /// <summary>Found on the way.</summary>
    [Key(2)] public Reward? Drop { get; set; }

    [Key(3)] public Reward? Clear { get; set; }
    [Key(4)] public MvpUserInfo? MvpUser { get; set; }

    /// <summary>For the first clear.</summary>
    [Key(5)] public Reward? First { get; set; }

    /// <summary>Shows the result at once.</summary>
    [Key(6)] public bool OffClearEffect { get; set; }
}
