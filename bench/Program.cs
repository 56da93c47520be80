using BenchmarkDotNet.Running;

// dotnet run -c Release --project bench -- --filter '*Drawing*'
BenchmarkSwitcher.FromAssembly(typeof(Program).Assembly).Run(args);
