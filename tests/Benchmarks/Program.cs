using BenchmarkDotNet.Running;

if (args is ["field"]) { await Benchmarks.FieldFrames.Run(); return; }
if (args is ["link"]) { Benchmarks.LinkBenchmarks.Run(); return; }
BenchmarkSwitcher.FromAssembly(typeof(Benchmarks.FieldFrames).Assembly).Run(args);
