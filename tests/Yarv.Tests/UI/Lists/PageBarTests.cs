/*
 * Checks the bar of page numbers, whose buttons come from a recycling list. The constructor wires
 * one button node as a template and then instantiates the whole bar, so the tests work on the
 * copy. SetMaxPage takes the number of pages and the current one, and the nodes are there to be
 * read a frame later.
 */
using System.Collections.Generic;
using System.Linq;
using System.Numerics;

namespace Yarv.Tests;

public sealed class PageBarTests : TouchScreenTest
{
    readonly ScrollPageJampUI bar;
    readonly List<int> chosen = [];

    public PageBarTests()
    {
        var template = SceneObject.Template("bar");
        template.MakeRect().SizeDelta = new Vector2(576, 100);
        var view = template.Add<ScrollView>();
        (view.Horizontal, view.Vertical, view.Content) = (true, false, Box(view));
        var node = Make<PageButtonNode>(view.Content.Add<RecyclingList>(), width: 100, height: 100);
        node.Button = Make<YarvButton>(node, width: 100, height: 100);
        // Joins button and node, so that a click on the button reaches MovePageAction.
        node.Button.OnClick.Bind(node.OnClickAction);
        node.NumText = Make<Label>(node);
        node.OutLineColor = node.NumText.Add<Outline>();
        (node.Bg, node.Filter) = (Make<Image>(node), Make<Image>(node));
        view.Content.Add<ScrollPageJampUI>();
        bar = EngineObject.Instantiate(template, Canvas.Transform).Get<ScrollPageJampUI>(Scope.Children)!;
    }

    /// <summary>Numbers in order; those that can be pressed have a plus, those without a page a minus.</summary>
    [Theory]
    [InlineData(3, 2, "1+ 2 3+ 4- 5-")]
    [InlineData(0, 0, "1- 2- 3- 4- 5-")]
    [InlineData(7, 7, "1+ 2+ 3+ 4+ 5+ 6+ 7")]
    public void Only_other_pages_can_be_chosen(int pages, int current, string expected)
    {
        bar.SetMaxPage(pages, current);
        Frame();
        // The current page has a disabled button but no filter, so it gets no sign. With 3 pages
        // the bar still has five numbers, and 4 and 5 are covered by the filter.
        Assert.Equal(expected, string.Join(" ", Nodes().Select(n => n.NumText.Text + (n.Button.Enabled ? "+" : n.Filter.Object.Active ? "-" : ""))));
    }

    [Fact]
    public void A_pressed_number_tells_its_page()
    {
        bar.SetMaxPage(5, 1);
        Frame();
        // Listeners are added after the frame, since the nodes exist only then.
        foreach (var node in Nodes())
            node.MovePageAction.Add(chosen.Add);
        Pointer.Send(Nodes().ElementAt(2).Button.Object, PointerStep.Click);
        Assert.Equal([3], chosen);
    }

    IEnumerable<PageButtonNode> Nodes()
    {
        List<PageButtonNode> nodes = [];
        bar.GetAll(Scope.Children, nodes, activeOnly: true);
        // Sorted by page, so that the third element is page 3 whatever the order of the children.
        return nodes.OrderBy(n => n.PageNum);
    }
}
