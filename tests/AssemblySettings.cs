using Xunit.Sdk;
using Xunit.v3;

// The games of all tests share static state.
[assembly: Parallelization(Mode = ParallelMode.None)]
