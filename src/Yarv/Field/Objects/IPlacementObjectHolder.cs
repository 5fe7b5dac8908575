using Engine;

namespace Yarv;

/// <summary>What has objects placed below it: a layer of a field, or a room of the school.</summary>
public interface IPlacementObjectHolder
{
    Transform MyTransform { get; }
}
