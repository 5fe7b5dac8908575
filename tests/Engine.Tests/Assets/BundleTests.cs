/*
 * Checks the way of assets through bundles: BundleWriter turns objects into bytes, Bundle.Open
 * reads them, and loads bring the objects back over several frames. The tests cover references
 * within and between bundles, errors of a build, damaged or unknown content, the outcome of each
 * load, and how long loaded objects live. Open and Load run frames until their work has ended, and
 * Open also notes the bundle so that Dispose can unload it. Strict and Budget are shared settings
 * of Assets, which Dispose puts back after each test.
 */
using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Runtime.CompilerServices;
using System.Threading;

public class BundleTests : EngineTest
{
    readonly List<Bundle> opened = [];

    /// <summary>
    /// Codecs are registered for the whole process, so this runs once and not for each test.
    /// </summary>
    static BundleTests() => AssetCodec.Register(new DotCodec());

    public override void Dispose()
    {
        // Unloading with true also destroys the loaded objects, so that none of them reaches the
        // next test.
        opened.ForEach(b => b.Unload(true));
        Assets.Strict = false;
        Assets.Budget = 4;
        base.Dispose();
    }

    [Fact]
    public void A_stored_template_comes_back_whole_with_its_assets()
    {
        var dot = new Dot { Shade = 9 };
        var table = new Table { Rows = [1, 2, 3] };
        var writer = new BundleWriter();
        // The panel refers to the same table that is added next, and the frame to the dot, so both
        // references must be met by assets of this bundle.
        writer.Add("ui/panel.prefab", Samples.Panel(table).Object);
        writer.Add("ui/table.asset", table);
        writer.Add("ui/frame.asset", new DotFrame { Dot = dot });
        writer.Add("ui/dot.png", dot);
        var bundle = Open(writer.ToArray());

        Assert.Equal(["ui/panel.prefab", "ui/table.asset", "ui/frame.asset", "ui/dot.png"], bundle.Entries.Select(e => e.Path));
        var panel = Load<Panel>(bundle, "panel");
        // A name may be given with its extension or, as for the panel, without.
        var loaded = Load<Table>(bundle, "table.asset");
        Samples.Check(panel, loaded);
        Assert.Equal([1, 2, 3], loaded.Rows);
        Assert.Empty(Logged);
        Assert.Equal(9, Load<DotFrame>(bundle, "frame").Dot!.Shade);
        var copy = EngineObject.Instantiate(panel);
        // The event is raised on the copy, and the copy's own record shows that its listeners
        // point to the copy and not to the template.
        copy.Closed.Invoke();
        Assert.Equal("closed 4 Angry hint icon ", copy.Heard);
        Assert.Empty(Logged);
    }

    [Fact]
    public void The_same_content_gives_the_same_bytes()
    {
        static byte[] Build()
        {
            var writer = new BundleWriter();
            writer.Add("a.prefab", Samples.Panel(null).Object);
            return writer.ToArray();
        }

        // Each build makes a new panel, so nothing that differs between two equal objects may get
        // into the bytes.
        Assert.Equal(Build(), Build());
    }

    [Fact]
    public void Assets_may_refer_to_each_other_and_into_other_bundles()
    {
        var a = new Table();
        var b = new Table { Other = a };
        a.Other = b;
        // a and b refer to each other, and the form in the second bundle refers back to b, so
        // there are circles within one bundle and across two.
        a.Form = Samples.Panel(b);
        BundleWriter first = new(), second = new();
        first.Add("a.asset", a);
        first.Add("b.asset", b);
        second.Add("form.prefab", a.Form.Object);
        var firstBytes = first.ToArray();
        Assert.Equal(["form.prefab"], first.References);

        // The form's bundle is opened first, so that it is there when "a" asks for it.
        Open(second.ToArray());
        var loaded = Load<Table>(Open(firstBytes), "a");

        Assert.Same(loaded, loaded.Other!.Other);
        Assert.Equal("はじめる", loaded.Form!.Title);
        Assert.Same(loaded.Other, loaded.Form.Data);
    }

    [Fact]
    public void A_build_names_everything_that_is_missing()
    {
        var panel = Samples.Panel(new Table());
        panel.Title = null!;
        var writer = new BundleWriter();
        writer.Add("panel.prefab", panel.Object);
        var error = Assert.Throws<InvalidDataException>(() => writer.ToArray());
        Assert.Equal(
            ["panel: Panel.Title is not set.", "panel: Panel.Data refers to  (Table), which is in no bundle."],
            error.Message.Split(Environment.NewLine));
    }

    [Theory]
    [InlineData("Rows", "Rowz", "Table has no field 'Rowz' of kind Int32[].")]
    [InlineData("Table", "Tabel", "The class 'Tabel, Engine.Tests' is unknown.")]
    public void Unknown_content_is_a_warning_for_players_and_an_error_for_builders(string known, string unknown, string message)
    {
        var writer = new BundleWriter();
        var root = SceneObject.Template("root");
        root.Add<TableHolder>().Table = new Table { Rows = [4] };
        writer.Add("holder.prefab", root);
        writer.Add("x.asset", root.Get<TableHolder>()!.Table!);
        // Latin-1 maps each byte to one character and back, so the binary parts survive. The
        // replaced words have the same length, which leaves every position in the bytes as it was.
        var bytes = System.Text.Encoding.Latin1.GetString(writer.ToArray()).Replace(known, unknown);
        var load = Bundle.Open(System.Text.Encoding.Latin1.GetBytes(bytes));
        Until(load);
        opened.Add(load.Result!);
        Until(load.Result!.LoadAll());
        Assert.Contains("Warning: " + message, Logged);

        Assets.Strict = true;
        var strict = Bundle.Open(System.Text.Encoding.Latin1.GetBytes(bytes));
        Until(strict);
        // A strict failure may come at opening or only at loading, and both are accepted.
        if (strict.Result is { } again)
        {
            opened.Add(again);
            var all = again.LoadAll();
            Until(all);
            Assert.Equal(Outcome.Failed, all.Outcome);
        }
        else
            Assert.Equal(Outcome.Failed, strict.Outcome);
    }

    [Fact]
    public void Each_load_ends_once_and_never_in_its_first_frame()
    {
        var bytes = Tables(3);
        var opening = Bundle.Open(bytes);
        // The pause gives the work in the background time to finish, yet the load still waits
        // because it ends only in a frame.
        Thread.Sleep(20);
        Assert.True(opening.Waiting);
        Until(opening);
        var bundle = opening.Result!;
        opened.Add(bundle);
        List<string> ends = [];
        void Note(string name, AssetLoad load) => load.OnEnded += () => ends.Add($"{name} {load.Outcome}");

        var missing = bundle.Load("nothing", typeof(Table));
        Note("missing", missing);
        var cancelled = bundle.Load("t0", typeof(Table));
        Note("cancelled", cancelled);
        // Cancel ends the load within the call, and the final list shows that later frames do not
        // end it again.
        cancelled.Cancel();
        Assert.Equal(["cancelled Cancelled"], ends);
        Until(missing);
        var wrong = bundle.Load("t0", typeof(TextAsset));
        Note("wrong", wrong);
        Until(wrong);
        // One missing name makes the whole load fail, but the result keeps the found assets in the
        // order asked for, with null in the gap.
        var several = bundle.Load(["t2", "nothing", "t0"], typeof(Table));
        Note("several", several);
        Until(several);
        Assert.Equal(["t2", null, "t0"], several.Result!.Select(a => a?.Name));
        var closed = bundle.LoadAll();
        Note("closed", closed);
        // Closing the bundle cancels the load that is still under way.
        bundle.Unload(false);
        Frames(3);
        var damaged = Bundle.Open(bytes[..^5]);
        Until(damaged);
        // This load has already ended, so the handler must be called as soon as it is added, with
        // no further frame.
        Note("damaged", damaged);
        Assert.Equal(
            ["cancelled Cancelled", "missing Failed", "wrong Failed", "several Failed", "closed Cancelled", "damaged Failed"],
            ends);
    }

    [Fact]
    public void Without_a_budget_each_frame_takes_one_asset()
    {
        var bundle = Open(Tables(3));
        Assets.Budget = 0;
        var load = bundle.LoadAll();
        // Frames pass until the first asset is there. With three assets and one per frame, that is
        // a progress of 1/3, and two more frames finish the load.
        while (load.Progress == 0)
            Frame();
        Assert.Equal(1 / 3f, load.Progress);
        Frames(2);
        Assert.Equal(Outcome.Done, load.Outcome);
    }

    [Fact]
    public void Loaded_objects_outlive_their_file_until_they_are_destroyed()
    {
        var bundle = Open(Tables(2));
        var table = Load<Table>(bundle, "t0");
        Assert.Same(table, Load<Table>(bundle, "t0"));
        bundle.Unload(false);
        // A destroyed object compares equal to null although the variable still refers to it, so
        // the tests use the operator and not Assert.Null.
        Assert.True(table != null);
        bundle.Unload(true);
        // Unloading with true still reaches the object after an earlier call has closed the file.
        Assert.True(table == null);
    }

    [Fact]
    public void What_nobody_holds_is_freed_and_what_is_held_stays()
    {
        var bundle = Open(Tables(2));
        var held = Load<Table>(bundle, "t0");
        // The loading sits in a method that is not inlined, so that no leftover local of this
        // method keeps t1 or the Heap alive.
        Touch(bundle);
        Until(() =>
        {
            GC.Collect();
            GC.WaitForPendingFinalizers();
            return bundle.Entries[1].Asset is null;      // the worker that has loaded it may hold it a little longer
        });
        Until(Assets.UnloadUnused());
        // Using held down here also keeps t0 reachable during the collections above.
        Assert.Equal([held, null], bundle.Entries.Select(e => e.Asset));
        Assert.Equal(1, Heap.Freed);

        [MethodImpl(MethodImplOptions.NoInlining)]
        static void Touch(Bundle bundle)
        {
            Load<Table>(bundle, "t1");
            _ = new Heap();
        }
    }

    [Fact]
    public void Built_in_resources_load_inside_the_call()
    {
        var writer = new BundleWriter();
        writer.Add("scene/root.prefab", Samples.Panel(null).Object);
        writer.Add("scene/root.txt", new TextAsset { Text = "hello" });
        Resources.Open(writer.ToArray());
        // The two files differ only in their extension, so the type asked for decides which one is
        // loaded.
        Assert.Equal("はじめる", Resources.Load<Panel>("scene/root")!.Title);
        Assert.Null(Resources.Load<Panel>("scene/other"));
        var load = Resources.LoadAsync<TextAsset>("scene/root");
        Assert.True(load.Waiting);
        Until(load);
        Assert.Equal("hello", load.Result!.Text);
    }

    Bundle Open(byte[] bytes)
    {
        var load = Bundle.Open(bytes);
        Until(load);
        opened.Add(load.Result!);
        return load.Result!;
    }

    /// <summary>
    /// Not inlined, so that its locals are gone when the collector runs in the test of freed
    /// assets.
    /// </summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    static T Load<T>(Bundle bundle, string name) where T : EngineObject
    {
        var load = bundle.Load(name, typeof(T));
        Until(load);
        Assert.Equal(Outcome.Done, load.Outcome);
        return (T)load.Result!;
    }

    static byte[] Tables(int count)
    {
        var writer = new BundleWriter();
        for (var i = 0; i < count; i++)
            writer.Add($"tables/t{i}.asset", new Table { Rows = [i] });
        return writer.ToArray();
    }

    sealed class Heap() : NativeData(1000)
    {
        /// <summary>
        /// The count is static because the Heap itself can no longer be reached once it is freed.
        /// </summary>
        public static int Freed { get; private set; }

        protected override void Free() => Freed++;
    }

    sealed class Dot : EngineObject
    {
        /// <summary>
        /// Not marked as Stored: the value travels through DotCodec alone.
        /// </summary>
        public int Shade;
    }

    sealed class DotFrame : DataAsset
    {
        [Stored] public Dot? Dot;
    }

    sealed class TableHolder : Component
    {
        [Stored] public Table? Table;
    }

    sealed class DotCodec : AssetCodec<Dot>
    {
        protected override void Write(Dot asset, StoreWriter to) => to.WriteCount(asset.Shade);

        /// <summary>
        /// Reads the number at once but makes the Dot only when the returned function is run. It
        /// must read in the order in which Write has written.
        /// </summary>
        protected override Func<Dot> Read(StoreReader from)
        {
            var shade = from.ReadCount();
            return () => new Dot { Shade = shade };
        }
    }
}
