using Xunit.Sdk;
using Xunit.v3;

// The world and the managers are process-wide, so tests take turns.
[assembly: Parallelization(Mode = ParallelMode.None)]
