/*
 * Checks how an item is pulled out of a scrolling list and dropped on a target. While it is
 * pulled, something hangs below root and the list is disabled; the release must undo both. The
 * constructor hands list and root to the item through SetScroll, which the drag depends on.
 */
using System.Linq;
using System.Numerics;

namespace Yarv.Tests;

/// <summary>An item at the middle of a list that lies 300 high at the lower edge, and a place to drop it above.</summary>
public sealed class PullTests : TouchScreenTest
{
    readonly Item item;
    readonly ScrollView list;
    readonly RectTransform root;
    readonly Target target;

    public PullTests()
    {
        target = Make<HitArea>(Canvas, 0, 0, 576, 700).Add<Target>();
        list = Make<HitArea>(Canvas, 0, 724, 576, 300).Add<ScrollView>();
        (list.Horizontal, list.Vertical) = (true, false);
        list.Content = Box(list, 0, 0, 2000, 300);
        item = Make<HitArea>(list.Content, 238, 100, 100, 100).Add<Item>();
        root = Box(Canvas, 0, 0, 576, 1024);
        item.SetScroll(list, root);
        Frame();
    }

    [Theory]
    [InlineData(0, 60, false)]
    [InlineData(0, 100, true)]
    [InlineData(90, 100, true)]
    [InlineData(200, 100, false)]
    public void An_item_leaves_its_list_only_upwards(float aside, float up, bool isPulled)
    {
        // This is the middle of the item: 238 + 50 across and 724 + 100 + 50 down.
        Press(288, 874);
        Move(288 + aside / 2, 874 - up / 2);
        Move(288 + aside, 874 - up);
        // Going up 60 is too little and 100 is enough, unless the finger goes 200 aside, which is
        // more sideways than up.
        Assert.Equal((isPulled, !isPulled), (root.ChildCount == 1, list.Enabled));
        Release(288 + aside, 874 - up);
        Frame();
        Assert.Equal((0, true), (root.ChildCount, list.Enabled));
    }

    [Fact]
    public void What_lies_under_the_finger_gets_the_drop()
    {
        Press(288, 874);
        for (var y = 860; y >= 400; y -= 20)
            Move(288, y);
        // Heights count downwards on the screen but upwards in the scene, so 400 becomes -400.
        Assert.Equal(new Vector2(288, -400), Round(root.Children.Single().LocalPosition));
        Release(288, 400);
        // The target is told the item's own object.
        Assert.Equal(item.Object, target.Dropped);
    }

    static Vector2 Round(Vector3 place) => new(System.MathF.Round(place.X), System.MathF.Round(place.Y));

    sealed class Item : DraggableScrollContentBase;

    sealed class Target : Component, IDrop
    {
        public SceneObject? Dropped { get; private set; }

        public void OnDrop(PointerEvent e) => Dropped = e.DragTarget;
    }
}
