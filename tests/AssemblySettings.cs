// The games of all tests share static state.
[assembly: CollectionBehavior(DisableTestParallelization = true)]
