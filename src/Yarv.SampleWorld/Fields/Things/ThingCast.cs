/*
 * Lists the things of all families and puts their templates into the world. The families' static
 * fields supply the entries, and AddTo calls Build on each and stores the template under an
 * address made from its number. Graphs, stage pieces and fishing spots are added in the same call,
 * so one call to AddTo brings in everything that belongs to things.
 */
using System.Collections.Generic;

namespace Yarv.SampleWorld;

/// <summary>All kinds of things. Each family has a file of its own and a line here.</summary>
static class ThingCast
{
    /// <summary>
    /// Filled once, when the class is first used. A thing that is missing here gets no template
    /// from AddTo, even if a field places it.
    /// </summary>
    public static IReadOnlyList<Thing> All { get; } =
    [
        Ropes.Rope, Springs.Spring,
        Platforms.Ruler, Platforms.Book, Platforms.RoundBook, Platforms.Seat, Platforms.Boat, Platforms.Trap, Platforms.Note,
        Surfaces.Belt, Surfaces.Gloss, Surfaces.Pool,
        Barriers.Needle, Barriers.Flap, Barriers.Wall, Barriers.Fence, Barriers.Hideout,
        Signs.Shop, Signs.Craft, Signs.SchoolDoor, Signs.Lockers, Signs.Gacha, Signs.Coop, Signs.QuestBoard, Signs.DungeonEntrance, Signs.Text, Signs.Notice,
        Signs.Events, Signs.Guide, Signs.Landmark, Signs.Wall, Signs.Clue, Signs.PartyInfo,
        Treasures.CrayonStone, Treasures.PaperFlower, Treasures.PaintTube, Treasures.NoteBush, Treasures.PencilTree, Treasures.Satchel,
        Treasures.SurpriseBall,
        Switches.Door, Switches.Key, Switches.Button, Switches.Bell, Switches.Scale, Switches.Carton, Switches.CartonWall, Switches.Tap,
        Switches.Exit,
        Travel.Stop, Travel.Box, Travel.Pipe, Travel.Swirl, Travel.Spot,
        Dangers.Spikes, Dangers.Pins, Dangers.Thread, Dangers.Embers, Dangers.Stapler, Dangers.Dummy, Dangers.Chain, Dangers.Hole, Dangers.WarpPoint,
        Areas.Blind, Areas.Lock, Areas.Patrol, Areas.View, Areas.LostBox, Areas.HealPot, Areas.SpPot, Areas.TrapPot, Areas.Trigger, Areas.FightEvent,
        Areas.DungeonEvents, Areas.Clown, Areas.Postman, Areas.Marker, Areas.Stage, Areas.MapMark, Areas.Gate, Areas.Planks, Areas.Listener,
        FishingSpots.Shore,
        Signs.Rush,
        Signs.Encore, Signs.DailyDoor,
        Platforms.Lift,
    ];

    public static void AddTo(WorldBuilder world)
    {
        SwitchGraphs.AddTo(world);
        LockGraphs.AddTo(world);
        StagePieces.AddTo(world);
        FishingSpots.AddTo(world);
        // Number 10201 ends up at stage/placementobject/0001/obj_00010201: the folder is the
        // number divided by 10000 without its remainder, the name the whole number in eight
        // digits.
        foreach (var thing in All)
            StageContent.Add(world, AddressOf(thing), thing.Build());
    }

    /// <summary>Those with numbers below 10000 would share a bundle.</summary>
    static string AddressOf(Thing thing) => $"stage/placementobject/{thing.Number / 10000:D4}/{thing.Name}";
}
