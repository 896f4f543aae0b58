// Scenes, clock and assets of the engine are static, so tests can't run in parallel.
[assembly: CollectionBehavior(DisableTestParallelization = true)]
