using System.Collections.Generic;
using Dravik;

public class SingletonTests : EngineTest
{
    [Fact]
    public void A_plain_singleton_is_made_on_use_and_after_its_end_anew()
    {
        var first = Plain.I;
        Assert.Same(first, Plain.I);
        Plain.DestroyInstance();
        Assert.False(Plain.IsValid);
        Assert.NotSame(first, Plain.I);
        Plain.DestroyInstance();
        Assert.Equal(["made, valid: True", "gone, valid: False", "made, valid: True", "gone, valid: False"], Plain.Notes);
    }

    [Fact]
    public void A_component_is_found_but_never_made_by_asking()
    {
        Assert.Null(Manager.I);
        Assert.False(Manager.IsValid);
        var parent = new SceneObject("parent").Transform;
        var made = Manager.CreateObject(parent);
        Assert.Equal(("Manager", parent, made), (made.Name, made.Transform.Parent, Manager.I));
        // With an instance present CreateObject returns it and leaves it below its old parent,
        // although none is passed.
        Assert.Same(made, Manager.CreateObject());
        Assert.Same(parent, made.Transform.Parent);
    }

    [Fact]
    public void A_second_component_destroys_itself_and_the_end_of_the_first_makes_room()
    {
        var first = new SceneObject("first").Add<Manager>();
        var second = new SceneObject("second").Add<Manager>();
        // The newcomer is already destroyed when Add returns, so callers must check the result
        // before they use it.
        Assert.True(second == null);
        Frame();
        Assert.Same(first, Manager.I);
        EngineObject.Destroy(first.Object);
        Assert.False(Manager.IsValid);
        var third = new SceneObject("third").Add<Manager>();
        Frame();
        Assert.Same(third, Manager.I);
    }

    sealed class Plain : Singleton<Plain>
    {
        public static List<string> Notes { get; } = [];

        protected override void Initialize() => Notes.Add($"made, valid: {ReferenceEquals(I, this)}");

        /// <summary>
        /// The instance is let go before this hook runs, so IsValid is false inside it.
        /// </summary>
        protected override void OnDestroyInstance() => Notes.Add($"gone, valid: {IsValid}");
    }

    sealed class Manager : SingletonComponent<Manager>;
}
