/*
 * Chooses what to run by the first argument: the measurements with a loop of their own are called
 * directly and return, and other arguments go to BenchmarkDotNet.
 */
using BenchmarkDotNet.Running;

// "field 3" runs zone 3; no number, or more than one, passes null.
if (args is ["field", .. var zone]) { await Benchmarks.FieldFrames.Run(zone is [var only] ? int.Parse(only) : null); return; }
if (args is ["minds"]) { await Benchmarks.MindFrames.Run(); return; }
if (args is ["lobby"]) { await Benchmarks.LobbyFrames.Run(); return; }
if (args is ["room"]) { await Benchmarks.RoomLoad.Run(); return; }
if (args is ["room-players"]) { Benchmarks.RoomLoad.Play(); return; }
if (args is ["link"]) { Benchmarks.LinkBenchmarks.Run(); return; }
BenchmarkSwitcher.FromAssembly(typeof(Benchmarks.FieldFrames).Assembly).Run(args);
