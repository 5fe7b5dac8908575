using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Something to be collected from. Nothing can be had from it yet.</summary>
public class CollectionObjectBase : PlacementObject
{
    /// <summary>The collecting character has just struck.</summary>
    public static bool ReactionFlag { get; set; }

    public bool IsActiveState => MyState == PlacementObjectState.Active;

    /// <summary>Holds what the room has given until the character is done.</summary>
    public void ReserveReward(MasterItem item, int num, int index, BaseObject dropper, Character catcher)
    {
    }
}
