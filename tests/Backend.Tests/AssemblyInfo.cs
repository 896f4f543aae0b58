// The game keeps its state in static fields, so tests can't run in parallel.
[assembly: CollectionBehavior(DisableTestParallelization = true)]
