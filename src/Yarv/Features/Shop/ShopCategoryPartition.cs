using Engine;

namespace Yarv;

/// <summary>The heading of a group of shops.</summary>
public sealed class ShopCategoryPartition : Component
{
    [Stored] public Label CategoryName;
}
