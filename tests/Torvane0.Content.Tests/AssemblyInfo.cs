// The engine's asset state is static.
[assembly: CollectionBehavior(DisableTestParallelization = true)]
