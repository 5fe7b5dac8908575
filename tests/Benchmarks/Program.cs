using BenchmarkDotNet.Running;

if (args is ["link"]) { Benchmarks.LinkBenchmarks.Run(); return; }
BenchmarkSwitcher.FromAssembly(typeof(Program).Assembly).Run(args);
